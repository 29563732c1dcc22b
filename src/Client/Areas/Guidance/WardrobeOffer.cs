using System.Numerics;
using Client.Account;
using Client.Areas.Triggers;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Guidance;

/// <summary>Decides when to lead a child home who has enough coins for new clothes but has not bought any yet.</summary>
/// <remarks>
/// Nothing in the hub shows what coins are for. At home, the bedroom's tutorial leads on to the wardrobe. A child who has been there since her last game
/// has already seen the offer.
/// </remarks>
public sealed class WardrobeOffer
{
    /// <summary>The least distance that counts as a walk, in metres.</summary>
    private const float WalkMetres = 1;

    private readonly Player _player;

    /// <summary>Where the player stood when the hand last showed the door; null if she has walked since.</summary>
    private Vector3? _shownFrom;

    /// <summary>
    /// Whether the offer rests until the next game, because the child has walked elsewhere or has been at home. Otherwise hand and trail would take turns and
    /// lead her to and fro.
    /// </summary>
    private bool _isResting;

    public WardrobeOffer(Player player)
    {
        _player = player;
        var areas = AreaManager.Instance!;
        areas.AreaExited += NoteExit;
        player.Deleted += _ => areas.AreaExited -= NoteExit;
        // The walk to a tapped animal or toy is no refusal. So judge the walk before it now, and do not count what follows.
        player.Controller.VisitStarted += () =>
        {
            NoteRefusal();
            _shownFrom = null;
        };
    }

    private static DoorwayTrigger? Door =>
        AreaManager.CurrentAreaIs(AreaNames.World) ? AreaManager.Instance!.Current!.GetDoorwayToArea(AreaNames.Bedroom) : null;

    /// <summary>Finds the door of the child's house if she should be led home now.</summary>
    public DoorwayTrigger? FindDoor()
    {
        var flags = Pellora.WorldService!.FlagStore;
        var hasBought = flags.GetFlag(InGameFlags.FittingTutorial_DidBuyOutfit, false);
        var coins = flags.GetValue(InGameFlags.Coins, 0);
        return !hasBought && !_isResting && PlayerOutfitsOwn.Instance.CanPurchaseSomething(coins) ? Door : null;
    }

    /// <summary>Notes a refusal if the child has walked since the hand showed the door, but not nearer to it.</summary>
    public void NoteRefusal()
    {
        if (_shownFrom is not { } start || _player.Position.Distance2D(start) < WalkMetres || Door is not { } door)
            return;
        if (MeasureWay(_player.Position, door) >= MeasureWay(start, door))
            _isResting = true;
        _shownFrom = null;
    }

    /// <summary>Notes that the hand shows the door from now on.</summary>
    public void NoteShown() => _shownFrom = _player.Position;

    /// <summary>Allows the offer again. Called when a game begins.</summary>
    public void Renew()
    {
        _isResting = false;
        _shownFrom = null;
    }

    private void NoteExit(Area left)
    {
        if (left.AreaName == AreaNames.Bedroom)
            _isResting = true;
    }

    /// <summary>Measures the way to the door in metres. It may lead round a fence, and so away from the door at first.</summary>
    private float MeasureWay(Vector3 start, DoorwayTrigger door)
    {
        var path = new NavPath();
        Navigation.FindPath(start, door.InteractionPoint, _player.Controller.Agent.AreaMask, path);
        return NavigationHelper.GetTotalDist(path);
    }
}
