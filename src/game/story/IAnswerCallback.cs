namespace LanternsBelow.GamePlayEvents;

/// <summary>Is called with the word of the answer that the player chose in its dialog.</summary>
public interface IAnswerCallback
{
    void Call(string message);
}
