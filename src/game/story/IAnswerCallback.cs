namespace LanternsBelow.GamePlayEvents;

/// <summary>Hears the word of the answer that the player chose in a dialog it opened.</summary>
public interface IAnswerCallback
{
    void Call(string message);
}
