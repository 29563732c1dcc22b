using System.Numerics;
using Client.Account;
using Client.Areas.Triggers;
using Client.Physicals;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Guidance;

/// <summary>Decides when to lead a child home who has enough coins for new clothes but has never bought any.</summary>
/// <remarks>
/// Nothing in the hub shows what coins are for. At home, the bedroom's tutorial leads on to the wardrobe. A child who has been there since her last game
/// has already seen the offer.
/// </remarks>
public sealed class WardrobeOffer
{
    /// <summary>The number of times that the child can walk elsewhere before the offer rests until the next game.</summary>
    private const int MostRefusals = 2;

    /// <summary>The least distance that counts as a walk, in metres.</summary>
    private const float WalkMetres = 1;

    private readonly Player _player;

    /// <summary>Where the player stood when the hand last showed the door; null if the child has refused it since.</summary>
    private Vector3? _shownFrom;

    private int _refusals;

    public WardrobeOffer(Player player)
    {
        _player = player;
        var areas = AreaManager.Instance!;
        areas.AreaExited += RestAfterVisit;
        player.Deleted += _ => areas.AreaExited -= RestAfterVisit;
    }

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    /// <summary>Finds the door of the child's house if she should be led home now.</summary>
    public DoorwayTrigger? FindDoor()
    {
        if (!AreaManager.CurrentAreaIs(AreaNames.World) || Flags.GetFlag(InGameFlags.FittingTutorial_DidBuyOutfit, false))
            return null;
        if (AreaManager.Instance!.Current!.GetDoorwayToArea(AreaNames.Bedroom) is not { } door)
            return null;
        CountRefusal(door);
        return _refusals < MostRefusals && PlayerOutfitsOwn.Instance.CanPurchaseSomething(Flags.GetValue(InGameFlags.Coins, 0)) ? door : null;
    }

    /// <summary>Notes that the hand shows the door from now on.</summary>
    public void NoteShown() => _shownFrom = _player.Position;

    /// <summary>Allows the offer again. Called when a game begins.</summary>
    public void Renew()
    {
        _refusals = 0;
        _shownFrom = null;
    }

    private void RestAfterVisit(Area left)
    {
        if (left.AreaName == AreaNames.Bedroom)
            _refusals = MostRefusals;
    }

    /// <summary>Counts a walk that has not brought the child nearer to the door since the hand showed it.</summary>
    private void CountRefusal(DoorwayTrigger door)
    {
        if (_shownFrom is not { } start || _player.Position.Distance2D(start) < WalkMetres)
            return;
        if (_player.Position.Distance2D(door.InteractionPoint) > start.Distance2D(door.InteractionPoint) - WalkMetres)
            _refusals++;
        _shownFrom = null;
    }
}
