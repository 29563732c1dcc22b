namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>One page of a long list.</summary>
public sealed class PagedListWrapper<TResult>
{
    public TResult[]? Result { get; set; }

    /// <summary>The page's index, counted from 0. Not used at present.</summary>
    public int PageIndex { get; set; }

    public int PageCount { get; set; }
}
