/*
 * Keeps one shared table of configurations, which the launchers search by activity type.
 * Initialise has to run before GetInstance, which throws otherwise; a further call replaces the
 * whole table.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Client.Learning;

namespace Client.Entities.ActivityLauncher;

/// <summary>The configurations of all activities that can be played, by activity type.</summary>
public sealed class ActivityConfigurations
{
    private static ActivityConfigurations? _instance;

    /// <summary>Not used at present.</summary>
    public static bool IsInitialised => _instance != null;

    /// <summary>
    /// A key can differ from its configuration's Type: CountThemAll maps to a
    /// LetsCountActivityConfiguration, as LetsCount does.
    /// </summary>
    public Dictionary<EngineActivityType, ActivityConfiguration> Collection { get; } = ActivityConfigurationsFactory.Create();

    public static void Initialise() => _instance = new ActivityConfigurations();

    public static ActivityConfigurations GetInstance() =>
        _instance ?? throw new InvalidOperationException("ActivityRegistration instance has not been initialised, please do so.");

    public ActivityConfiguration Get(EngineActivityType type) =>
        TryGet(type, out var configuration)
            ? configuration
            : throw new InvalidOperationException($"ActivityConfiguration for {type} does not exist or is not registered in ActivityConfigurationsFactory");

    /// <summary>
    /// For callers that skip unregistered types, as SpawnStaticLaunchers does, where Get would
    /// throw.
    /// </summary>
    public bool TryGet(EngineActivityType type, [NotNullWhen(true)] out ActivityConfiguration? config) => Collection.TryGetValue(type, out config);
}
