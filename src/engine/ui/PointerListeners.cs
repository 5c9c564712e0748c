namespace Engine;

/// <summary>Is told when the pointer comes over the element or anything below it, and when it leaves.</summary>
public interface IHover
{
    void Hovered(bool isOver);
}

/// <summary>Is told of a mouse button on the element, or on anything below it that does not listen itself.</summary>
public interface IPress
{
    void Pressed(Key button, bool isDown);
}

/// <summary>Can be dragged with the left button. Dragging is no click.</summary>
public interface IDrag
{
    /// <param name="place">of the pointer on the canvas; at the start, where the button went down</param>
    void Dragged(Drag step, Vector2 place);
}

public enum Drag { Start, Move, End }

/// <summary>Is told of the wheel over the element, or over anything below it that does not listen itself.</summary>
public interface IWheel
{
    void Wheeled(float steps);
}
