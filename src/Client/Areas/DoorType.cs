namespace Client.Areas;

/// <summary>The kinds of door that a doorway can have.</summary>
public enum DoorType
{
    None,
    GenericDoor,
    TinyDoor,
}
