namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>One thing that a search has found.</summary>
public sealed class SearchResult
{
    public string? Name { get; set; }

    public string? Type { get; set; }

    public string? Key { get; set; }
}
