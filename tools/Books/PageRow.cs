using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Arranges the items of a page that stand side by side, from left to right.</summary>
internal sealed class PageRow
{
    /// <summary>The greatest distance between neighbours of which at least one is a thing, in pixels. People stand close together.</summary>
    private const float MaxGap = 26;

    private readonly BookPropCatalog _props;
    private readonly BookSizes _sizes;
    private readonly PageArea _page;
    private readonly Dictionary<BookItem, float> _middles;

    public PageRow(BookPropCatalog props, BookSizes sizes, PageArea page, List<BookItem> items)
    {
        _props = props;
        _sizes = sizes;
        _page = page;
        var row = items.FindAll(static item => item.X == null);
        _middles = row.Zip(MiddlesOf(row)).ToDictionary();
        foreach (var item in items.Where(static item => item.X != null))
            _middles[item] = page.Left + item.X!.Value / 100 * page.Width;
    }

    /// <summary>The distance of an item's middle from the left edge of the spread, in pixels.</summary>
    public float MiddleOf(BookItem item) => _middles[item];

    /// <summary>Whether an item looks to the right. Vehicles do; others look at their neighbour or, if alone, towards the middle of the picture.</summary>
    public bool LooksRight(BookItem item)
    {
        // An item that is alone in its picture looks to the right if its middle is left of this share of the width.
        const float MaxLookingRight = 0.55f;
        if (_props[item.Name].IsVehicle)
            return true;
        var others = _middles.Keys.Where(other => other != item);
        if (BookPoses.LooksUp(item.Pose))
            others = others.Where(IsAbove);
        else if (item.Pose == null && item.Level == BookLevel.Ground)
            others = others.Where(static other => !IsAbove(other));
        var middle = MiddleOf(item);
        if (others.MinBy(other => MathF.Abs(MiddleOf(other) - middle)) is { } neighbour)
            return MiddleOf(neighbour) > middle;
        return _page.HasOwnPicture ? middle < _page.Left + _page.Width * MaxLookingRight : _page.Number == 0;

        static bool IsAbove(BookItem other) => other.Level is BookLevel.Middle or BookLevel.High;
    }

    /// <summary>The middles of the items for which the author states no place. If the page is too narrow for all, they overlap.</summary>
    private List<float> MiddlesOf(List<BookItem> row)
    {
        var isAtLeftEdge = _page.HasOwnPicture || _page.Number == 0;
        var widths = row.ConvertAll(_sizes.WidthOf);
        var gaps = row.Skip(1).Zip(row, static (item, previous) => item.Pose != null && previous.Pose != null ? 0 : MaxGap).ToList();
        var spare = _page.Width - 2 * BookLayout.Margin - widths.Sum();
        var squeeze = MathF.Max(gaps.Sum() - spare, 0) / Math.Max(gaps.Count, 1);
        var x = _page.Left + (_page.Width - widths.Sum() - gaps.Sum() + squeeze * gaps.Count) / 2;
        var middles = new List<float>();
        foreach (var (index, width) in widths.Index())
        {
            var half = width / 2;
            var reach = _sizes.ReachOf(row[index]);
            var leftReach = isAtLeftEdge ? _sizes.LeftReachOf(row[index]) : reach;
            // A long tail at the left edge also moves the items after it, or its owner would cover the next one.
            x += MathF.Max(_page.Left + leftReach - MathF.Max(x + half, _page.Left + reach), 0);
            middles.Add(2 * reach < _page.Width ? Math.Clamp(x + half, _page.Left + reach, _page.Right - reach) : _page.Left + _page.Width / 2);
            x += width + (index < gaps.Count ? gaps[index] - squeeze : 0);
        }

        return middles;
    }
}
