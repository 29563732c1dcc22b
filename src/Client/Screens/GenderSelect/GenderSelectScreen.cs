using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Songs.Timelines.Stage;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Character;
using Client.FMOD;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.GenderSelect;

/// <summary>The screen on which the child chooses the avatar's gender and, if it is new, a name. The avatar changes immediately.</summary>
public sealed class GenderSelectScreen(bool nameEditable) : Screen
{
    public const int MaxNameLength = 12;

    /// <summary>The time from the start of the jump to the start of the effect.</summary>
    private const float EffectDelaySeconds = 0.2f;

    /// <summary>The time by which the effect begins before the avatar changes.</summary>
    private const float EffectLeadSeconds = 0.1f;

    private static readonly Vector3 EffectOffset = new(0, 0.6f, 0);

    /// <summary>The appearance that each figure had when the child changed to the other one.</summary>
    private readonly Dictionary<Gender, StudentData> _earlierLooks = [];

    private GenderSwapEffect _swapEffect = null!;
    private string _nameBeforeEdit = "";
    private bool _isChangingGender;

    public GenderSelectInterface Interface { get; private set; } = null!;

    /// <summary>Not used at present.</summary>
    public StudentCustomizer Customizer => Player.Customizer;

    private static Player Player => GameWorldRuntime.Player;

    private UiInputField NameField => Interface.NameInputField;

    /// <summary>Writes a name in the letters a to z, drops everything that has no such spelling, and shortens it to <see cref="MaxNameLength"/>.</summary>
    public static string GetValidName(string src) => string.Concat(LatinSpelling.Convert(src).Where(StringUtility.IsLetter).Take(MaxNameLength));

    /// <summary>Saves the name and the avatar, and closes the screen. Does nothing without a name.</summary>
    public void SaveInfo()
    {
        if (NameField.Text.Length == 0)
            return;
        Player.Data.Name = NameField.Text;
        Player.Data.GenderDidSelect = true;
        Player.SaveOutfits();
        ScreenManager.Back(this);
    }

    public override void HandleInput()
    {
        base.HandleInput();
        // A press on the OK button or on Return also ends the editing. The name only comes back after it, so that the press doesn't confirm a deleted name.
        var isConfirming = VelmontInput.GetMouseButton(0) || Keyboard.WentDown(Key.Return) || Keyboard.WentDown(Key.KeypadEnter);
        if (!NameField.Focused && !isConfirming)
            RestoreDeletedName();
    }

    protected override void CreatePhysicals()
    {
        Interface = new GenderSelectInterface(this);
        _swapEffect = new GenderSwapEffect(this);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        Player.KeepChangeable(this);
        _swapEffect.Instantiate(Player.Position + EffectOffset, Player.Rotation);
        _swapEffect.SetActive(false);
        Interface.Instantiate();
        var storedName = Pellora.WorldService!.Avatar.StudentData.Name ?? "";
        // Without a name, a child who can't enter one could not leave the screen.
        NameField.Text = storedName.Length > 0 ? storedName : StudentData.DefaultName;
        NameField.Interactable = nameEditable;
        Interface.Layout.EnterNameText.SceneObject.Active = nameEditable;
        if (!nameEditable)
            ShowNameAsPlainText();
        NameField.SelectsAllOnFirstPress = true;
        NameField.Changed += OnNameEdited;
        Interface.OkayButton.Clicked += SaveInfo;
        UpdateControls();
        NameField.GainedFocus += KeepName;
        Bind(Interface.FemaleToggle, Gender.Girl);
        Bind(Interface.MaleToggle, Gender.Boy);
    }

    /// <summary>Puts back the name from before the edit if the field is empty, because a child who has deleted it by accident can't write it again.</summary>
    private void RestoreDeletedName()
    {
        if (NameField.Text.Length == 0)
            NameField.Text = _nameBeforeEdit;
    }

    /// <summary>Hides the frame of the name field, which would suggest that the name can be edited, and centres the name on the card without a label.</summary>
    private void ShowNameAsPlainText()
    {
        NameField.SceneObject.Get<UiImage>()!.Enabled = false;
        var name = NameField.SceneObject.Get<UiRect>()!;
        name.AnchoredPosition = name.AnchoredPosition with { Y = Interface.OkayButton.SceneObject.Get<UiRect>()!.AnchoredPosition.Y };
    }

    private void Bind(UiToggle toggle, Gender gender)
    {
        WorldUISound.SetSilently(toggle, Player.Data.Gender == gender);
        toggle.Changed += isOn =>
        {
            if (isOn && Player.Data.Gender != gender)
                NewCoroutine(() => ChangeGender(gender));
        };
    }

    private void KeepName()
    {
        if (NameField.Text.Length > 0)
            _nameBeforeEdit = NameField.Text;
    }

    private void OnNameEdited(string name)
    {
        NameField.Text = GetValidName(name).UppercaseFirst();
        UpdateControls();
    }

    private void UpdateControls()
    {
        Interface.FemaleToggle.Interactable = !_isChangingGender;
        Interface.MaleToggle.Interactable = !_isChangingGender;
        Interface.OkayButton.Interactable = !_isChangingGender && NameField.Text.Length > 0;
    }

    private IEnumerator ChangeGender(Gender gender)
    {
        _isChangingGender = true;
        UpdateControls();
        Player.PlayAnimation(StudentAnimControllerAnimations.GenderJump);
        yield return EffectDelaySeconds;
        _swapEffect.SetActive(true);
        yield return EffectLeadSeconds;

        var look = Player.Data;
        SwitchFigure(look, gender);
        yield return look.Load(Player.Scope);
        look.Apply();

        while (_swapEffect.IsPlaying)
            yield return null;
        _swapEffect.SetActive(false);
        yield return Player.Controller.WaitWhileAnyAnimStateIs(StudentAnimControllerAnimations.GenderJump);
        _isChangingGender = false;
        UpdateControls();
    }

    /// <summary>Changes the gender, and restores the appearance that the child last had with it, if any.</summary>
    private void SwitchFigure(StudentData look, Gender gender)
    {
        _earlierLooks[look.Gender] = new StudentData(look) { Hat = look.Hat, StudentCustomizer = null };
        look.Gender = gender;
        if (_earlierLooks.TryGetValue(gender, out var earlier))
        {
            look.Copy(earlier, KidMappingData.AllOutfitsEnabled & ~KidMappingData.KidOutfitData.Gender);
            look.Hat = earlier.Hat;
        }
        else
        {
            look.DefaultLooks();
            look.DefaultOutfits();
        }

        look.Name = NameField.Text;
    }
}
