/*
 * Runs the choice of a song in two steps and reports the result through SelectedSongTopic. Loading
 * fetches the card masters and pictures, and PostInstantiate then clones one card for each family.
 * A tap on a family plays out the old song cards and hangs up new ones; a tap on a song only notes
 * its id and shows the play button. Play sends the cards away, sets the result that
 * WaitForSelection polls for, and deletes the screen. The songs drawn for a family sit in a static
 * cache, so a later screen can show the same ones.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Legacy.Data;
using Client.Assets.Activities.Songs_;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelection;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs.Selection;

/// <summary>The screen on which the child chooses a song family and then one of its songs.</summary>
public sealed class SongSelection : Physical
{
    /// <summary>
    /// Appended to a family to find its picture: "OldMac" looks for the SongStyleSelection member
    /// "OldMacSongs".
    /// </summary>
    private const string FamilyImageSuffix = "Songs";

    /// <summary>
    /// Keyed by family name. It is static and outlives the screen, so a family keeps its drawn
    /// songs and their order until the cache is cleared.
    /// </summary>
    private static readonly Dictionary<string, List<(LegacySongSerializableChunk Chunk, SongStyleSelection Image)>> CachedVariations = [];

    private readonly SongSelectionCard _songSelectionCardMaster;
    private readonly SongSelectionVariationCard _songSelectionVariationCardMaster;
    private readonly SongSelectionVariationAttachment _songSelectionVariationAttachment;
    private readonly List<SongSelectionCard> _songSelectionCards = [];

    /// <summary>The cards of the opened family's songs, each with the string from which it hangs.</summary>
    private readonly List<Pair<SongSelectionVariationCard, SongSelectionVariationAttachment>> _hangingCards = [];

    /// <summary>
    /// Filled by LoadInternal; the cards look up their pictures here, so it must be complete before
    /// PostInstantiate runs.
    /// </summary>
    private Dictionary<SongStyleSelection, Sprite> _songImages = [];
    private SongSelectionLayout _layout = null!;
    /// <summary>
    /// The last song tapped. It means nothing while the play button is hidden, and becomes the
    /// result only in Leave.
    /// </summary>
    private Guid _potentiallySelectedSongId;
    /// <summary>
    /// The family that is open, or null before the first tap.
    /// </summary>
    private string? _currentSongName;

    public SongSelection(Scope scope) : base(scope)
    {
        // The scope is the global one, so everything that the screen makes must end with the screen.
        _songSelectionCardMaster = SetDependant(new SongSelectionCard(scope));
        _songSelectionVariationCardMaster = SetDependant(new SongSelectionVariationCard(scope));
        _songSelectionVariationAttachment = SetDependant(new SongSelectionVariationAttachment(scope));
        CreateSelectedSongVariationCache();
    }

    /// <summary>The id of the chosen song; null until play is pressed and the cards have left.</summary>
    public Guid? SelectedSongTopic { get; private set; }

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SongSelection.SongSelection;

    public override bool CanvasObject => true;

    /// <summary>
    /// A lazy query that reads _hangingCards anew each time it is enumerated, so it must not be
    /// enumerated while that list is being changed.
    /// </summary>
    private IEnumerable<SongSelectionVariationCard> VariationCards => _hangingCards.Select(static pair => pair.A);

    /// <summary>
    /// Integer division leaves the odd card to the second row: a maximum of 7 gives 3 here.
    /// </summary>
    private static int FirstRowLength => SongsActivitySettings.MaximumSongVariationsToDisplay / 2;

    /// <summary>Lets the end of the songs activity clear the cache of the songs that were drawn for each family.</summary>
    public static void CreateSelectedSongVariationCache()
    {
        // Removing the handler first keeps it subscribed once, however many screens are
        // constructed; removing one that is not there does nothing.
        ActivityManager.Instance?.ActivityFinished -= ClearSelectedSongVariationCache;
        ActivityManager.Instance?.ActivityFinished += ClearSelectedSongVariationCache;
    }

    public static void ClearSelectedSongVariationCache(ActivitySequence activitySequence)
    {
        if (activitySequence.Type == EngineActivityType.Songs)
            CachedVariations.Clear();
        // The handler serves one finished activity and then detaches itself. The constructor of
        // the next screen attaches it again.
        ActivityManager.Instance?.ActivityFinished -= ClearSelectedSongVariationCache;
    }

    public IEnumerator WaitForSelection()
    {
        while (SelectedSongTopic == null)
            yield return null;
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        yield return _songSelectionCardMaster.Load();
        yield return _songSelectionVariationCardMaster.Load();
        yield return _songSelectionVariationAttachment.Load();
        // The group's Value is read only after the yield, once the pictures have loaded.
        var images = LoadGroupAsync<Sprite, SongStyleSelection>();
        yield return images;
        _songImages = images.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SongSelectionLayout(SceneObject);
        _layout.PlayButton.SceneObject.Active = false;
        _layout.PlayButton.Clicked += PlayClicked;
        // Songs of one family share a card, so the names are reduced to families before duplicates
        // are dropped. ChunkMaster must be loaded by now.
        foreach (var family in SongsData.ChunkMaster!.Select(FamilyOf).Distinct())
            AddFamilyCard(family);
    }

    /// <summary>
    /// A Song of "OldMac2" gives "OldMac". Family cards, cache keys and DrawVariations all compare
    /// this form.
    /// </summary>
    private static string FamilyOf(LegacySongSerializableChunk chunk) => StringUtility.RemoveNumbers(chunk.Song);

    /// <summary>Returns the song's title in the curriculum, because some names are terms of grammar.</summary>
    private static string TitleOf(LegacySongSerializableChunk chunk) =>
        CollectionManager.CurriculumObjects.OfType<CurriculumSong>().FirstOrDefault(song => song.SongId == chunk.Guid)?.DisplayName ?? chunk.Name;

    private static List<(LegacySongSerializableChunk Chunk, SongStyleSelection Image)> DrawVariations(string songName)
    {
        // FindAll returns a new list, so the shuffle below leaves the order of ChunkMaster alone.
        var chunks = SongsData.ChunkMaster!.FindAll(chunk => FamilyOf(chunk) == songName);
        Rand.RandomizeOrder(chunks);
        var variations = new List<(LegacySongSerializableChunk Chunk, SongStyleSelection Image)>();
        foreach (var chunk in chunks)
        {
            // A song whose family and name together match no picture is left out. This happens
            // before the limit is applied, so such a song does not use up a place.
            if (EnumUtil.TryParse<SongStyleSelection>(AssetHelper.SanitizeMemberName(songName + chunk.Name), out var image))
                variations.Add((chunk, image));
        }

        return [.. variations.Take(SongsActivitySettings.MaximumSongVariationsToDisplay)];
    }

    /// <summary>
    /// Callers set data on the clone at once, which needs the layout that the card's
    /// PostInstantiate creates.
    /// </summary>
    private T CloneInto<T>(T master, SceneObject parent) where T : Physical
    {
        var clone = SetDependant(master.Clone());
        clone.SetParentAndReset(parent);
        return clone;
    }

    private void AddFamilyCard(string family)
    {
        // A family without a picture of its own gets the first one.
        EnumUtil.TryParse<SongStyleSelection>(family + FamilyImageSuffix, out var image);
        var card = CloneInto(_songSelectionCardMaster, _layout.SongListingsSceneObject);
        card.SetData(family, _songImages[image]);
        card.SongSelectedAction += SongSelected;
        card.ResetFrame();
        _songSelectionCards.Add(card);
    }

    private void SongSelected(string songName)
    {
        // Another tap on the open family would otherwise play out its cards only to hang up the
        // same ones.
        if (songName == _currentSongName)
            return;
        _currentSongName = songName;
        foreach (var card in _songSelectionCards)
            card.ResetFrame();
        // Keeps a second switch from starting while the cards leave; SwitchFamily turns the family
        // cards on again.
        DisableAllCards();
        // The song noted so far belongs to the family that is leaving, so it must not be playable
        // any more.
        _layout.PlayButton.SceneObject.Active = false;
        NewCoroutine(() => SwitchFamily(songName));
    }

    private IEnumerator SwitchFamily(string songName)
    {
        yield return PlayOutExitAnimations(waitFullLength: false);
        // Must follow the exit animations, because it deletes the cards that they move.
        LoadNewSongList(songName);
        foreach (var card in _songSelectionCards)
            card.ToggleButton(true);
    }

    private void LoadNewSongList(string songName)
    {
        if (!CachedVariations.TryGetValue(songName, out var variations))
        {
            variations = DrawVariations(songName);
            CachedVariations[songName] = variations;
        }

        ClearExistingCards();
        // The same test and split are used in PlayOutExitAnimations and must stay in step. With 5
        // songs, a one-row limit of 3 and a maximum of 6, indexes 0 to 2 go to the first row, and
        // 3 and 4 to the second.
        var hasSecondRow = variations.Count > SongsActivitySettings.MaximumSongVariationsForOneRow;
        _layout.SongVariationsRow2SceneObject.Active = hasSecondRow;
        foreach (var (index, (chunk, image)) in variations.Index())
        {
            var row = hasSecondRow && index >= FirstRowLength ? _layout.SongVariationsRow2SceneObject : _layout.SongVariationsRow1SceneObject;
            AddVariationCard(chunk, _songImages[image], row);
        }
    }

    private void AddVariationCard(LegacySongSerializableChunk chunk, Sprite image, SceneObject row)
    {
        var card = CloneInto(_songSelectionVariationCardMaster, row);
        card.SetData(TitleOf(chunk), image, chunk.Guid);
        card.ResetFrame();
        card.SongSelectedAction += SongVariationSelected;

        // The strings have a parent of their own and follow the part of the card that is animated,
        // so they move along with it.
        var attachment = CloneInto(_songSelectionVariationAttachment, _layout.AttachmentGroup);
        attachment.SetObjectToFollow(card.SongInfoSceneObject);
        _hangingCards.Add(new(card, attachment));
    }

    private void ClearExistingCards()
    {
        foreach (var pair in _hangingCards)
        {
            pair.A.Delete();
            pair.B.Delete();
        }

        // Without this, VariationCards would still hand out deleted cards.
        _hangingCards.Clear();
    }

    private void SongVariationSelected(Guid songId)
    {
        // The tapped card shows its own frame after this handler returns, which leaves one frame
        // visible.
        foreach (var card in VariationCards)
            card.ResetFrame();
        _potentiallySelectedSongId = songId;
        _layout.PlayButton.SceneObject.Active = true;
    }

    private void PlayClicked()
    {
        // A second tap would restart the exit animations.
        _layout.PlayButton.Clicked -= PlayClicked;
        // From here on neither the family nor the song can be changed.
        DisableAllCards();
        NewCoroutine(Leave);
    }

    private IEnumerator Leave()
    {
        yield return PlayOutExitAnimations(waitFullLength: true);
        // Set only after the animations, because this value ends WaitForSelection.
        SelectedSongTopic = _potentiallySelectedSongId;
        ClearExistingCards();
        Delete();
    }

    private void DisableAllCards()
    {
        foreach (var card in _songSelectionCards)
            card.ToggleButton(false);
        foreach (var card in VariationCards)
            card.ToggleButton(false);
    }

    /// <summary>
    /// Plays out the first row and then the second. With waitFullLength false, the second row
    /// starts after a part of the first row's animation, but is itself awaited in full; a single
    /// row is awaited only in part.
    /// </summary>
    private IEnumerator PlayOutExitAnimations(bool waitFullLength)
    {
        var cards = VariationCards.ToList();
        var firstRowLength = cards.Count > SongsActivitySettings.MaximumSongVariationsForOneRow ? FirstRowLength : cards.Count;
        // The range throws if FirstRowLength exceeds the number of cards, so the one-row limit
        // must not be set far below half the maximum.
        yield return PlayOutExits(cards[..firstRowLength], waitFullLength);
        if (firstRowLength < cards.Count)
            yield return PlayOutExits(cards[firstRowLength..], waitFullLength: true);
    }

    private Barrier PlayOutExits(List<SongSelectionVariationCard> cards, bool waitFullLength)
    {
        var exits = SetDependant(new Barrier(onlyDeleteOnceYieldedOn: true));
        // The cards of a row start together, and the caller waits on the barrier for them. Each
        // pass of the loop has its own card variable, so each routine animates its own card.
        foreach (var card in cards)
            exits.Add(NewCoroutine(() => card.PlayOutExit(waitFullLength)));
        return exits;
    }
}
