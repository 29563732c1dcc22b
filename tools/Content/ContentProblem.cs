using System;

namespace WrenfoldTools.Content;

/// <summary>A problem in the sources, with the place where its author can fix it.</summary>
/// <param name="File">The file, relative to the content folder.</param>
/// <param name="Line">The line; 0 for the whole file.</param>
/// <param name="Place">The affected part of the file, such as an object's path or a key; may be empty.</param>
/// <param name="Reason">A description of the problem.</param>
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
