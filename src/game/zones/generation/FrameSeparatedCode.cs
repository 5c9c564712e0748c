namespace LanternsBelow;

/// <summary>Does long work in steps, one in each frame, so that the picture goes on meanwhile. The first comes at once; all end with their owner.</summary>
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
