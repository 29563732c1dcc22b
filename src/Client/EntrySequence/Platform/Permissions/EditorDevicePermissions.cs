/*
 * Imitates a permission prompt with a popup whose answer is kept in the device preferences. Only a
 * simulated iOS asks; for other platforms permission counts as given.
 */
using Client.Account;
using Client.Localisation;
using Client.Screens.Common;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Permissions;

/// <summary>Simulates the target device's permission prompt with a popup, and remembers the answer. Not used at present.</summary>
public sealed class EditorDevicePermissions(BuildPlatform platform) : IDevicePermissions
{
    /// <summary>
    /// AndroidDevicePermissions also stores an answer under this key when it calls Ask in an
    /// editor.
    /// </summary>
    private const string AnswerKey = "fake_ios_microphone_permission";

    public BuildPlatform Platform { get; } = platform;

    public bool PlatformRequiresMicrophonePermission => Platform == BuildPlatform.iOS;

    public string PlatformRequiresPermissionMessage => Platform == BuildPlatform.iOS
        ? Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS
        : Strings.Permissions.Microphone.ActivityRequiresMicrophonePC;

    public bool HasMicrophonePermission() => Platform != BuildPlatform.iOS || DevicePrefs.GetBool(AnswerKey);

    /// <summary>
    /// A stored refusal counts as an answer too: the popup doesn't return, and
    /// HasMicrophonePermission stays false while that value is kept.
    /// </summary>
    public Transient RequestMicrophonePermission() => Platform != BuildPlatform.iOS || DevicePrefs.HasKey(AnswerKey)
        ? Transient.DeletedTransient()
        : Ask("Pretend this is the ios popup", "Deny");

    internal static Transient Ask(string text, string refusal) =>
        GenericPopup.Confirm("", text, "Allow", refusal, static isAllowed => DevicePrefs.SetBool(AnswerKey, isAllowed));
}
