namespace LanternsBelow;

/// <summary>Does long work in steps, one a frame, so that the window goes on drawing. The first step runs at once; a destroyed parent ends them.</summary>
public sealed class FrameSeparatedCode
{
    public FrameSeparatedCode(Component parent, IEnumerable<Action?> functions)
    {
        parent.StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            foreach (var function in functions)
            {
                function?.Invoke();
                yield return Wait.Frame;
            }
        }
    }
}
