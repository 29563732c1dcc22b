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

    /// <summary>Its place in the tray; -1 until the tray has given it one.</summary>
    public int PanelOrder { get; set; }

    /// <returns>Null if the line has not six fields.</returns>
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

    public static string Stringify(PlayerSticker sticker) =>
        $"{sticker.Id}\t{sticker.Progression}\t{sticker.Page}\t{sticker.Position.X}\t{sticker.Position.Y}\t{sticker.PanelOrder}";
}
