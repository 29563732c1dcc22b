namespace WrenfoldTools.Books;

/// <summary>The part of a spread that a page covers, in pixels.</summary>
/// <param name="Number">The number of the page: 0 or 1, or -1 for the whole spread.</param>
/// <param name="HasOwnPicture">Whether the picture ends at the edges of the area.</param>
/// <param name="IsCover">Whether a title hides the upper part.</param>
internal sealed record PageArea(int Number, float Left, float Width, bool HasOwnPicture, bool IsCover = false)
{
    /// <summary>The part of the spread's width that a cover shows, since a cover is higher than a spread.</summary>
    private const float CoverWidth = (float)BookLayout.Width * BookLayout.Height / BookPictureStep.CoverHeight;

    public float Right => Left + Width;

    /// <summary>The number of the page whose backdrop and scale the area has.</summary>
    public int PictureNumber => Number < 0 ? 0 : Number;

    public static PageArea OfCover() => new(-1, (BookLayout.Width - CoverWidth) / 2, CoverWidth, HasOwnPicture: true, IsCover: true);

    public static PageArea OfSpread() => new(-1, 0, BookLayout.Width, HasOwnPicture: true);

    public static PageArea OfPage(int number, bool hasOwnPicture) =>
        new(number, number * BookLayout.Width / 2f, BookLayout.Width / 2f, hasOwnPicture);
}
