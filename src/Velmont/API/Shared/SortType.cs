namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The direction in which a paged list is sorted; requests name it by its member name.</summary>
public enum SortType
{
    Ascending = 1,
    Descending = -1,
}
