using System;
using Client.Account;
using Tech.FMOD;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client;

/// <summary>The user's settings for sound effects and music.</summary>
/// <remarks>The World edition saves both with the account. The Teacher Platform saves only the one for sound effects, on the device.</remarks>
public sealed class AudioSetting
{
    private const string SoundKey = "sound_enabled";

    private static AudioSetting? _instance;
    private static bool _sfxEnabled;
    private static bool _bgmEnabled;
    private static bool _isHushed;

    private AudioSetting() => Load();

    public static bool SFXEnabled
    {
        get => _sfxEnabled;
        set
        {
            _sfxEnabled = value;
            MuteSfx(_isHushed || !value);
            if (WrenfoldApp.IsWorld)
                Pellora.WorldService!.FlagStore.Set(InGameFlags.sound_enabled, value);
            else
                DevicePrefs.SetBool(SoundKey, value);
        }
    }

    public static bool BGMEnabled
    {
        get => _bgmEnabled;
        set
        {
            _bgmEnabled = value;
            MuteMusic(_isHushed || !value);
            if (WrenfoldApp.IsWorld)
                Pellora.WorldService!.FlagStore.Set(InGameFlags.music_enabled, value);
        }
    }

    public static AudioSetting Create() => _instance ??= new AudioSetting();

    /// <summary>Mutes all sound regardless of the settings, or ends that. Nothing is saved.</summary>
    public static void Hush(bool isHushed)
    {
        _isHushed = isHushed;
        MuteSfx(isHushed || !_sfxEnabled);
        MuteMusic(isHushed || !_bgmEnabled);
    }

    /// <summary>Ends <see cref="Hush"/>, loads the settings and applies them. Account settings that load late are applied when they arrive.</summary>
    public void Apply()
    {
        Load();
        Hush(false);
        if (WrenfoldApp.IsWorld)
            Pellora.WorldService!.FlagStore.WhenLoadedLate(ApplyLateSettings);
    }

    private static void ApplyLateSettings()
    {
        Load();
        Hush(_isHushed);
    }

    private static void Load()
    {
        _sfxEnabled = WrenfoldApp.IsWorld ? Pellora.WorldService!.FlagStore.GetFlag(InGameFlags.sound_enabled, true) : DevicePrefs.GetBool(SoundKey, true);
        _bgmEnabled = !WrenfoldApp.IsWorld || Pellora.WorldService!.FlagStore.GetFlag(InGameFlags.music_enabled, true);
    }

    private static void MuteSfx(bool muted) => RunWhenSoundIsReady(() =>
    {
        if (FMODController.Instance!.IsSfxMuted != muted)
            FMODController.Instance.SetSfxMute(muted);
    });

    private static void MuteMusic(bool muted) => RunWhenSoundIsReady(() =>
    {
        if (FMODController.Instance!.IsMusicMuted != muted)
            FMODController.Instance.SetMusicMute(muted);
    });

    private static void RunWhenSoundIsReady(Action apply)
    {
        if (FMODController.IsInitialised)
            apply();
        else
            FMODController.OnInitialised += apply;
    }
}
