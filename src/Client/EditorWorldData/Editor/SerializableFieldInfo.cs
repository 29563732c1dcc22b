namespace Client.EditorWorldData.EditorObjects;

/// <summary>The fully qualified name of a static member of the program, such as a sound event key or an animator state.</summary>
public sealed class SerializableFieldInfo(string? fieldName)
{
    public readonly string? FieldName = fieldName;

    public override bool Equals(object? obj) => obj is SerializableFieldInfo other && other.FieldName == FieldName;

    public override int GetHashCode() => FieldName?.GetHashCode() ?? 0;

    public override string ToString() => FieldName ?? "";
}
