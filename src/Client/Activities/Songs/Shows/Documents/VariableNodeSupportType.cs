namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The type of a variable in a song document.</summary>
public enum VariableNodeSupportType
{
    STRING = 0,
    BOOL = 1,
    FLOAT = 2,
}
