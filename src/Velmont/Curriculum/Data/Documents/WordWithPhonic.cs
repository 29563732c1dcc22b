using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A word and the phonic in it that is being taught.</summary>
public partial class WordWithPhonic : IEquatable<WordWithPhonic>
{
    public static bool operator ==(WordWithPhonic? left, WordWithPhonic? right) => left is null ? right is null : left.Equals(right);

    public static bool operator !=(WordWithPhonic? left, WordWithPhonic? right) => !(left == right);

    public bool Equals(WordWithPhonic? other) => other is not null && Word == other.Word && Phonic == other.Phonic;

    public override bool Equals(object? other) => other is WordWithPhonic word && Equals(word);

    // The constants only spread the values.
    public override int GetHashCode() =>
        unchecked((Phonic?.GetHashCode() ?? 0) - (1521134295 * (Word?.GetHashCode() ?? 0)) - 617642147);
}
