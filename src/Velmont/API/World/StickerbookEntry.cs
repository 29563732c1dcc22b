namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>A sticker for which a player has collected points.</summary>
public sealed class StickerbookEntry
{
    public string? Key { get; set; }

    public int Progression { get; set; }

    public int Page { get; set; }

    public float PositionX { get; set; }

    public float PositionY { get; set; }

    public int PanelOrder { get; set; }
}
