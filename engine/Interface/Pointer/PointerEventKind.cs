namespace GameEngine;

/// <summary>The kinds of events for which <see cref="PointerTriggers"/> can have handlers.</summary>
public enum PointerEventKind
{
    Enter,
    Exit,
    Down,
    Up,
    Click,
    DragBegin,
    Drag,
    DragEnd,
    Wheel,
    Select,
    Deselect,
}
