using System.Numerics;

namespace Client.StickerBook;

/// <summary>A sticker that the child has collected points for. The sticker book and the account share the same instances.</summary>
public sealed class PlayerSticker
{
    /// <summary>The value of <see cref="Page"/> for a sticker that has not been placed in the book.</summary>
    public const int Unused = -1;

    /// <summary>The value of <see cref="PanelOrder"/> for a new sticker, which comes first in the tray.</summary>
    internal const int NeverOrdered = -1;

    /// <summary>The document id of the word on the sticker.</summary>
    public string? Id { get; set; }

    /// <summary>The number of points earned with the word.</summary>
    public int Progression { get; set; }

    /// <summary>The number of the page in the book, from 1, or <see cref="Unused"/>.</summary>
    public int Page { get; set; } = Unused;

    public Vector2 Position { get; set; }

    /// <summary>The place in the tray, whose stickers are sorted by this number, or <see cref="NeverOrdered"/>.</summary>
    public int PanelOrder { get; set; }

    /// <summary>Reads a sticker from a line of tab-separated values. Returns null if the line does not have six fields. Not used at present.</summary>
    public static PlayerSticker? Parse(string line) => line.Split('\t') is [var id, var progression, var page, var x, var y, var panelOrder]
        ? new PlayerSticker
        {
            Id = id,
            Progression = int.Parse(progression),
            Page = int.Parse(page),
            Position = new Vector2(float.Parse(x), float.Parse(y)),
            PanelOrder = int.Parse(panelOrder),
        }
        : null;

    /// <summary>Not used at present.</summary>
    public static string Stringify(PlayerSticker sticker) =>
        $"{sticker.Id}\t{sticker.Progression}\t{sticker.Page}\t{sticker.Position.X}\t{sticker.Position.Y}\t{sticker.PanelOrder}";
}
