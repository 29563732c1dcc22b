using Tech.Engine;

namespace Client.StickerBook;

/// <summary>The screen with the sticker book, in which the child arranges the collected stickers.</summary>
public sealed class StickerBookScreen : Screen
{
    public StickerBookPhysical Book { get; private set; } = null!;

    protected override void CreatePhysicals() => Book = new StickerBookPhysical(this, new StickerPhysical(this));

    protected override void PostLoad()
    {
        base.PostLoad();
        Book.Instantiate();
    }
}
