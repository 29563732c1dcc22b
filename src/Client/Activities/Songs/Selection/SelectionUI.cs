using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI;
using Client.Layouts.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Songs.Selection;

/// <summary>The board on which the child picks the four pictures that a song sings about.</summary>
/// <remarks>A board runs one selection. A clone shares <see cref="Items"/> and <see cref="ChosenItems"/> with its master.</remarks>
public class SelectionUI(Scope scope) : Physical(scope)
{
    /// <summary>The entry of <see cref="ChosenItems"/> for an empty slot.</summary>
    public const int NoItem = -1;

    private const string QuestionMark = "?";
    private const string EmptyMark = "";
    private const float PictureScale = 0.8f;
    private const float ShakeSeconds = 0.5f;
    private const float ExitDelaySeconds = 1;

    private static readonly Vector3 ShakeDegrees = new(0, 0, 20);

    private readonly Dictionary<int, SceneObject?> _itemInSlots = [];
    private readonly Dictionary<int, SceneObject?> _itemInChosenSlots = [];
    private UiButton[] _slotButtons = [];
    private UiButton[] _chosenSlotButtons = [];
    private Transform[] _slotTransforms = [];
    private Transform[] _chosenSlotTransforms = [];
    private UiText[] _chosenSlotTexts = [];

    /// <summary>The parts of the board, which exist once it is instantiated.</summary>
    public SongSelectionUILayout Layout { get; private set; } = null!;

    /// <summary>The asset keys of up to six pictures by item slot; null leaves the slot empty. Fill it before the board loads.</summary>
    public Dictionary<int, object?> Items { get; } = [];

    /// <summary>The item slot in each of the four chosen slots, or <see cref="NoItem"/>.</summary>
    public List<int> ChosenItems { get; } = [NoItem, NoItem, NoItem, NoItem];

    /// <summary>The asset type of the pictures: <see cref="Texture"/>, or else they are loaded as sprites.</summary>
    public Type? ItemType { get; set; }

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SelectionUI.SongSelectionUI;

    public override bool CanvasObject => true;

    /// <summary>Whether the choice has been confirmed.</summary>
    internal bool DidPressPlay { get; private set; }

    /// <summary>A routine that ends when the child has pressed play. Slots that are still empty then get random pictures.</summary>
    public IEnumerator WaitForSelection(bool doDelayAfterSelection)
    {
        AddClickHandlers();
        while (!DidPressPlay)
            yield return null;
        RemoveClickHandlers();
        RandomizeTheRestOfChosenItems();
        AnimationUtility.Play(Layout.Animator, SongSelectionUIAnimations.Exit);
        if (doDelayAfterSelection)
            yield return ExitDelaySeconds;
    }

    /// <summary>Ends the selection as if play had been pressed.</summary>
    public void ForceSelect() => DidPressPlay = true;

    /// <summary>Sets whether play can be pressed, if the board is instantiated. Not used at present.</summary>
    public void SetSelectButtonEnabled(bool enable)
    {
        if (IsInstatiated)
            Layout.PlayButton.Interactable = enable;
    }

    /// <summary>Puts the picture of an item slot into the first free chosen slot.</summary>
    public void SelectItemAt(int slotIndex)
    {
        var chosenSlotIndex = FindFreeChosenSlot();
        if (_itemInSlots.GetValueOrDefault(slotIndex) is not { } picture || chosenSlotIndex < 0)
            return;
        if (SongsActivitySettings.MultipleItemSelection)
        {
            picture = CreateItem(slotIndex, Items[slotIndex]!, _chosenSlotTransforms[chosenSlotIndex]);
        }
        else
        {
            _itemInSlots[slotIndex] = null;
            MoveInto(picture, _chosenSlotTransforms[chosenSlotIndex]);
        }

        _itemInChosenSlots[chosenSlotIndex] = picture;
        Glidex.ShakeRotation(picture, ShakeDegrees, ShakeSeconds);
        ChosenItems[chosenSlotIndex] = slotIndex;
        _chosenSlotTexts[chosenSlotIndex].Text = EmptyMark;
    }

    public void DeselectItemAt(int chosenSlotIndex)
    {
        if (_itemInChosenSlots.GetValueOrDefault(chosenSlotIndex) is not { } picture)
            return;
        _itemInChosenSlots[chosenSlotIndex] = null;
        if (SongsActivitySettings.MultipleItemSelection)
        {
            picture.Destroy();
        }
        else
        {
            var slotIndex = picture.Get<ItemData>()!.Index;
            _itemInSlots[slotIndex] = picture;
            MoveInto(picture, _slotTransforms[slotIndex]);
            Glidex.ShakeRotation(picture, ShakeDegrees, ShakeSeconds);
        }

        ChosenItems[chosenSlotIndex] = NoItem;
        _chosenSlotTexts[chosenSlotIndex].Text = QuestionMark;
    }

    /// <summary>Fills each empty chosen slot with a random item that is not chosen yet.</summary>
    public void RandomizeTheRestOfChosenItems()
    {
        var slots = Items.Keys.ToList();
        for (var i = 0; i < ChosenItems.Count; i++)
        {
            if (ChosenItems[i] < 0)
                ChosenItems[i] = Rand.RandomItem(slots, exclude: ChosenItems);
        }
    }

    /// <summary>Creates the picture of an item inside a slot.</summary>
    public SceneObject CreateItem(int index, object asset, Transform parent)
    {
        var picture = Layout.ItemMaster.Clone();
        picture.Active = true;
        Place(picture, parent, PictureScale);
        var rect = picture.Get<UiRect>()!;
        rect.OffsetMin = Vector2.Zero;
        rect.OffsetMax = Vector2.Zero;
        picture.Get<UiImage>()!.OverrideSprite = Scope[asset] switch
        {
            Sprite sprite => sprite,
            Texture texture => new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), pivot: Vector2.Zero),
            _ => throw new InvalidOperationException($"The picture {asset} is neither a sprite nor a texture."),
        };
        picture.Add<ItemData>().Index = index;
        return picture;
    }

    protected override IEnumerator LoadInternal()
    {
        foreach (var key in Items.Values.OfType<object>())
            yield return ItemType == typeof(Texture) ? LoadAsync<Texture>(key) : LoadAsync<Sprite>(key);
        yield return base.LoadInternal();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new SongSelectionUILayout(SceneObject);
        Layout.ItemMaster.Active = false;
        _slotButtons =
            [Layout.ItemSlot1Button, Layout.ItemSlot2Button, Layout.ItemSlot3Button, Layout.ItemSlot4Button, Layout.ItemSlot5Button, Layout.ItemSlot6Button];
        _chosenSlotButtons = [Layout.ChosenSlot1Button, Layout.ChosenSlot2Button, Layout.ChosenSlot3Button, Layout.ChosenSlot4Button];
        _slotTransforms = Array.ConvertAll(_slotButtons, static button => button.Transform);
        _chosenSlotTransforms = Array.ConvertAll(_chosenSlotButtons, static button => button.Transform);
        _chosenSlotTexts = [Layout.ChosenSlot1TextText, Layout.ChosenSlot2TextText, Layout.ChosenSlot3TextText, Layout.ChosenSlot4TextText];
        foreach (var (slotIndex, key) in Items.Values.Index())
        {
            if (key != null)
                _itemInSlots[slotIndex] = CreateItem(slotIndex, key, _slotTransforms[slotIndex]);
        }
    }

    private static void Place(SceneObject picture, Transform slot, float scale)
    {
        picture.Transform.SetParent(slot);
        picture.Transform.LocalPosition = Vector3.Zero;
        picture.Transform.LocalScale = new Vector3(scale);
        picture.Transform.LocalRotation = Quaternion.Identity;
    }

    private static void MoveInto(SceneObject picture, Transform slot)
    {
        var rect = picture.Get<UiRect>()!;
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        Place(picture, slot, scale: 1);
    }

    private int FindFreeChosenSlot()
    {
        for (var i = 0; i < _chosenSlotTransforms.Length; i++)
        {
            if (_itemInChosenSlots.GetValueOrDefault(i) == null)
                return i;
        }

        return -1;
    }

    private void AddClickHandlers()
    {
        foreach (var (slotIndex, button) in _slotButtons.Index())
            button.Clicked += () => SelectItemAt(slotIndex);
        foreach (var (chosenSlotIndex, button) in _chosenSlotButtons.Index())
            button.Clicked += () => DeselectItemAt(chosenSlotIndex);
        Layout.PlayButton.Clicked += ForceSelect;
    }

    private void RemoveClickHandlers()
    {
        Layout.PlayButton.ClearClicked();
        foreach (var button in _chosenSlotButtons.Concat(_slotButtons))
            button.ClearClicked();
    }
}
