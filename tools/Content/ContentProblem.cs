using System;

namespace WrenfoldTools.Content;

/// <summary>A fault in the sources, as its author needs to read it.</summary>
/// <param name="File">Below the content folder.</param>
/// <param name="Line">0 if the whole file is meant.</param>
/// <param name="Place">Where inside the file's own structure; may be empty.</param>
public sealed record ContentProblem(string File, int Line, string Place, string Reason) : IComparable<ContentProblem>
{
    public int CompareTo(ContentProblem? other)
    {
        if (other == null)
            return 1;
        var byFile = string.CompareOrdinal(File, other.File);
        if (byFile != 0)
            return byFile;
        return Line != other.Line ? Line.CompareTo(other.Line) : string.CompareOrdinal(ToString(), other.ToString());
    }

    public override string ToString() =>
        $"content/{File}{(Line > 0 ? $"({Line})" : "")}: {(Place.Length > 0 ? Place + ": " : "")}{Reason}";
}
