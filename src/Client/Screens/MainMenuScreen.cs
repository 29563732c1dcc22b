using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Assets.Screens.MainMenu_;
using Client.Layouts.Screens.MainMenu.MainMenuPrefab;
using Client.Localisation;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;

namespace Client.Screens;

/// <summary>The settings menu of the world, with switches for sounds and music and a button that opens the progress report.</summary>
public sealed class MainMenuScreen(Scope scope) : PopupPhysical(scope)
{
    private MainMenuPrefabLayout _layout = null!;
    private Dictionary<Icons, Sprite> _icons = [];

    public override object PrefabKey => Assets.Screens.MainMenu.MainMenuPrefab;

    public override bool CanvasObject => true;

    public void SoundToggle()
    {
        AudioSetting.SFXEnabled = !AudioSetting.SFXEnabled;
        UpdateSoundButtonState();
    }

    public void MusicToggle()
    {
        AudioSetting.BGMEnabled = !AudioSetting.BGMEnabled;
        UpdateSoundButtonState();
    }

    public void Close() => Delete();

    /// <summary>Shows the progress report instead of the menu, which is closed with the report. Nobody is signed out.</summary>
    public void OnLogOutButtonPressed()
    {
        // The message at the end of the play time may be loading. If the report opened above it, the menu could not be closed any more.
        if (ScreenManager.Current != Scope)
            return;
        SetActive(false);
        CommonUIGameWorld.ShowMiniReport(Close);
    }

    public void UpdateSoundButtonState()
    {
        _layout.SoundToggleButtonImage.Sprite = _icons[AudioSetting.SFXEnabled ? Icons.SoundOn : Icons.SoundOff];
        _layout.MusicToggleButtonImage.Sprite = _icons[AudioSetting.BGMEnabled ? Icons.MusicOn : Icons.MusicOff];
    }

    protected override IEnumerator LoadInternal()
    {
        var icons = LoadGroupAsync<Sprite, Icons>();
        yield return icons;
        _icons = icons.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MainMenuPrefabLayout(SceneObject);
        _layout.CloseButton.Clicked += Close;
        _layout.SoundToggleButton.Clicked += SoundToggle;
        _layout.MusicToggleButton.Clicked += MusicToggle;
        _layout.StudentNameText.Text = Pellora.WorldService!.Avatar.StudentData.Name ?? "";
        _layout.LogoutLabel.Text = Strings.MainMenu.QuitGame;
        _layout.ChangeStudentButton.Clicked += OnLogOutButtonPressed;
        UpdateSoundButtonState();
    }
}
