using Tech.Engine;

namespace Client.StickerBook;

/// <summary>Where the child arranges the stickers that it has earned.</summary>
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
