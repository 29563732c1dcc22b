namespace Client.Activities.Songs.Legacy;

/// <summary>The type of a variable in a song document.</summary>
public enum VariableNodeSupportType
{
    STRING = 0,
    BOOL = 1,
    FLOAT = 2,
}
