using System.Linq;
using Client.Account;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Screens;
using Tech.General;

namespace Client.Physicals;

/// <summary>The outfits that the player owns and can still get. Outfits are identified by the full names of their asset keys.</summary>
public sealed class PlayerOutfitsOwn
{
    /// <summary>The number of cheapest outfits from which a prize is chosen.</summary>
    private const int PrizeChoice = 10;

    private readonly IOwnedOutfits _ownedOutfits;
    private (int Budget, int OwnedOutfits)? _lastSearched;
    private bool _canPurchaseSomething;

    private PlayerOutfitsOwn(IOwnedOutfits store) => _ownedOutfits = store;

    public static PlayerOutfitsOwn Instance { get; private set; } = null!;

    /// <summary>Whether the owned outfits have been loaded. Nothing can be bought until then.</summary>
    public bool IsKnown => _ownedOutfits.IsKnown;

    public bool this[string objectName]
    {
        get => OutfitData.GetDataByObjectName(objectName) is { } outfit && Owns(outfit);
        set => ChangeOwnership(objectName, value);
    }

    public static void Initialize(IOwnedOutfits store) => Instance = Create(store);

    /// <summary>Creates an instance. A player who owns nothing yet gets all free outfits.</summary>
    public static PlayerOutfitsOwn Create(IOwnedOutfits store)
    {
        GiveFreeOutfits();
        store.WhenLoadedLate(GiveFreeOutfits);
        return new PlayerOutfitsOwn(store);

        void GiveFreeOutfits()
        {
            if (store.IsNew)
                OutfitData.All.FindAll(static outfit => outfit.Cost == 0).ForEach(outfit => store.RegisterAsOwned(outfit.OutfitKey));
        }
    }

    public static void ResetForDebugging() => OutfitData.All.ForEach(static outfit => Instance[outfit.Asset] = false);

    public void ChangeOwnership(string objectName, bool nowOwned)
    {
        var outfit = OutfitData.GetDataByObjectName(objectName);
        Assert.NotNull(outfit, "OutfitData for {0} does not exist!", objectName);
        if (nowOwned)
            _ownedOutfits.RegisterAsOwned(outfit.OutfitKey);
        else
            _ownedOutfits.Remove(outfit.OutfitKey);
    }

    /// <summary>
    /// Whether any outfit that is not owned costs at most the budget. Unlike <see cref="AreItemsAvailableToBuy"/>, this also counts hats and outfits
    /// for the other gender.
    /// </summary>
    /// <remarks>Searching the catalogue is too slow for every frame, so the answer is kept until the budget or the owned outfits change.</remarks>
    public bool CanPurchaseSomething(int budget)
    {
        if (!IsKnown)
            return false;
        var state = (budget, _ownedOutfits.OutfitsOwned.Count);
        if (_lastSearched != state)
            _canPurchaseSomething = HasOutfitFor(budget);
        _lastSearched = state;
        return _canPurchaseSomething;
    }

    /// <summary>Whether an outfit can be won as a prize: it is for sale, not owned yet, and fits the player's gender. Hats can only be bought.</summary>
    public bool IsItemAvailableToBuy(OutfitData outfit) => IsKnown && outfit is { OutfitCategory: not OutfitSlot.Hat, Cost: > 0 }
        && !Owns(outfit) && outfit.Fits(OutfitData.SuitOf(GameWorldRuntime.Player.Data.Gender));

    public bool AreItemsAvailableToBuy() => OutfitData.All.Exists(IsItemAvailableToBuy);

    /// <summary>Returns a random outfit as a prize. Check <see cref="AreItemsAvailableToBuy"/> first.</summary>
    public OutfitData GetRandomOutfit() =>
        Rand.RandomItem(OutfitData.All.Where(IsItemAvailableToBuy).OrderBy(static outfit => outfit.Cost).Take(PrizeChoice));

    /// <summary>Not used at present.</summary>
    public OutfitData? GetOutfitData(string key) => OutfitData.All.Find(outfit => outfit.Asset == key);

    // A separate method, because the caller would allocate the closure in every frame, even when it does not search.
    private bool HasOutfitFor(int budget) => OutfitData.All.Exists(outfit => outfit.Cost > 0 && outfit.Cost <= budget && !Owns(outfit));

    private bool Owns(OutfitData outfit) => _ownedOutfits.OutfitsOwned.Contains(outfit.OutfitKey);
}
