using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Batching;
using Client.Character;
using Client.GameData.Common;
using Client.Layouts.World.Physicals.Actors.Kid;
using Client.Physicals;
using Client.Stories;
using Tech.Engine;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>Dresses one kid of a timeline song as a classmate or a named actor, and then in the outfit of the song or the verse.</summary>
public sealed class KidOutfitSetter
{
    private readonly Scope _scope;
    private readonly KidMappingData _kid;
    private readonly SkinnedMeshCombiner _combiner;
    private readonly StudentData _mainOutfit;
    private readonly List<StudentData?> _outfitsByItem = [];

    public KidOutfitSetter(KidMappingData kid, Scope scope, ClassMatesData.ClassMateData classmate)
        : this(kid, scope, classmate.StudentData, ActorNames.Classmate)
    {
    }

    public KidOutfitSetter(KidMappingData kid, Scope scope, ActorNames actorName) : this(kid, scope, ActorOutfit.Instance.Get(actorName), actorName)
    {
    }

    private KidOutfitSetter(KidMappingData kid, Scope scope, StudentData startingOutfit, ActorNames actorName)
    {
        _scope = scope;
        _kid = kid;
        var avatar = kid.GetKidDynamicGO()!;
        Layout = new KidLayout(avatar);
        _combiner = Student.CreateCombiner(new PhysicalGeneric(scope, avatar, preserve: false), Layout);
        _mainOutfit = new StudentData(startingOutfit);
        var customizer = new StudentCustomizer(Layout, _mainOutfit, actorName, scope);
        _mainOutfit.StudentCustomizer = customizer;
        customizer.Scope.Deleted += _ => _mainOutfit.StudentCustomizer = null;
        _combiner.Enable();
    }

    public KidLayout Layout { get; }

    /// <summary>A routine that loads every outfit that the kid may wear, and dresses it.</summary>
    public IEnumerator Load(List<string> itemNames)
    {
        _mainOutfit.Reset();
        _mainOutfit.FillEmptySlots();
        yield return _mainOutfit.Load(_scope);
        if (_kid.KidOutfitMode == KidMappingData.OutfitMode.PresetPerSong)
        {
            var songOutfit = _kid.LoadCustomOutfit(_scope);
            yield return songOutfit;
            yield return songOutfit.Value.Load(_scope);
            Wear(songOutfit.Value);
            yield break;
        }

        if (_kid.KidOutfitMode == KidMappingData.OutfitMode.DynamicPerVerse)
        {
            foreach (var itemName in itemNames)
                yield return LoadVerseOutfit(itemName);
        }

        Wear(null);
    }

    /// <summary>Puts on the outfit of an item, when the kid changes for each verse and the item has one.</summary>
    public void SetOutfit(int dynamicItemId)
    {
        if (_kid.KidOutfitMode == KidMappingData.OutfitMode.DynamicPerVerse && _outfitsByItem[dynamicItemId] is { } outfit)
            Wear(outfit);
    }

    private IEnumerator LoadVerseOutfit(string itemName)
    {
        var mapping = SongVocabItemMappings.LoadedMappings?.MappingsOf(itemName).FirstOrDefault(mapping => mapping.Tag == _kid.VerseOutfitTag);
        if (mapping?.ItemAssetKey == null)
        {
            _outfitsByItem.Add(null);
            yield break;
        }

        var outfit = StudentData.LoadFromDisk_Engine(mapping.ItemAssetKey, _scope);
        yield return outfit;
        yield return outfit.Value.Load(_scope);
        _outfitsByItem.Add(outfit.Value);
    }

    /// <summary>Updates the model, after replacing the parts of the outfit that the song's data names.</summary>
    /// <param name="overrides">The outfit with the new parts; null to keep the current ones.</param>
    private void Wear(StudentData? overrides)
    {
        _combiner.Disable();
        if (overrides != null)
            _mainOutfit.CopyAndApply(overrides, _kid.KidOutfitDataToOverride);
        _mainOutfit.Apply();
        _combiner.Enable();
    }
}
