/*
 * Takes a snapshot of the device facts, which the other members hand out as a record, an id or a
 * block of text. Initialize must run first: before it, DeviceId is null, but GetAsString throws a
 * NullReferenceException. A later change, for example of the screen size, shows only after
 * Initialize has run again.
 */
using System;
using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Account;

/// <summary>Describes this device to the backend and in error reports.</summary>
public static class DeviceInfo
{
    private static string _iOSVersionString = "";

    /// <summary>The device description; null before <see cref="Initialize"/>.</summary>
    public static Device Info { get; private set; } = null!;

    /// <summary>The id of this device; null before <see cref="Initialize"/>.</summary>
    public static string? DeviceId => Info?.UniqueId;

    public static void Initialize()
    {
        var facts = DeviceFacts.Current;
        Info = new Device
        {
            UniqueId = facts.UniqueId,
            Formfactor = facts.FormFactor,
            Model = facts.Model,
            NameHash = facts.NameHash,
            EnginePlatform = facts.Platform,
            OperatingSystem = facts.OperatingSystem,
            OperatingSystemVersion = facts.OperatingSystemVersion,
            SystemMemory = facts.SystemMemory,
            ProcessorCount = facts.ProcessorCount,
            GraphicsDevice = facts.GraphicsDevice,
            GraphicsAPI = facts.GraphicsApi,
            GraphicsMemory = facts.GraphicsMemory,
            ScreenWidth = facts.ScreenWidth,
            ScreenHeight = facts.ScreenHeight,
        };
        // A null manifest fails this comparison, so the text stays empty, as it does on other
        // platforms.
        if (WrenfoldApp.BuildManifest?.Platform == BuildPlatform.iOS)
            _iOSVersionString = "unknown ios";
    }

    public static Device GetDeviceData() => Info;

    /// <summary>
    /// The empty last item makes the text end with a line break, so that whatever is appended
    /// starts on its own line.
    /// </summary>
    public static string GetAsString() => string.Join(
        Environment.NewLine,
        $"DeviceID: {Info.UniqueId}",
        $"Name Hash: {Info.NameHash}",
        $"Model: {Info.Model}",
        $"Device OS: {Info.OperatingSystem}, OS Family: {Info.OperatingSystemVersion}",
        $"iOS VersionString: {_iOSVersionString}",
        "");
}
