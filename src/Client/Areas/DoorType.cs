namespace Client.Areas;

/// <summary>The door that hangs in a doorway.</summary>
public enum DoorType
{
    None,
    GenericDoor,
    TinyDoor,
}
