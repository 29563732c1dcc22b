namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>One result of a search. Not used at present.</summary>
public sealed class SearchResult
{
    public string? Name { get; set; }

    public string? Type { get; set; }

    public string? Key { get; set; }
}
