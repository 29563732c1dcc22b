using System.Numerics;

namespace Client.StickerBook;

/// <summary>One sticker that a child has earned. The sticker book and the account share these objects.</summary>
public sealed class PlayerSticker
{
    /// <summary>The page of a sticker that was not put anywhere yet.</summary>
    public const int Unused = -1;

    /// <summary>The document id of the word that it shows.</summary>
    public string? Id { get; set; }

    /// <summary>All points earned with the word.</summary>
    public int Progression { get; set; }

    public int Page { get; set; } = Unused;

    public Vector2 Position { get; set; }

    public int PanelOrder { get; set; }
}
