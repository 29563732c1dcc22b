namespace GameEngine;

/// <summary>What <see cref="PointerTriggers"/> can call handlers for.</summary>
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
