using System.Collections.Generic;

namespace GameEngine;

/// <summary>Keeps all active colliders and bodies, and advances physics in fixed steps of game time.</summary>
internal sealed class PhysicsModule : FrameModule
{
    private const double StepSeconds = 0.02;

    private readonly ContactPass3D _contacts3D = new();
    private readonly ContactPass2D _contacts2D = new();
    private readonly HashSet<string> _reportedQueries = [];
    private double _time;
    private long _steps;

    public static PhysicsModule Current { get; private set; } = null!;

    public LiveSet<Collider> Colliders { get; } = new();

    public LiveSet<Collider2D> Colliders2D { get; } = new();

    public LiveSet<RigidBody> Bodies { get; } = new();

    public LiveSet<Body2D> Bodies2D { get; } = new();

    public override void Start(EngineHost host) => Current = this;

    public override void StepPhysics()
    {
        _time += Clock.Delta;
        // The tolerance keeps accumulated frame times from losing a step to rounding.
        while ((_steps + 1) * StepSeconds <= _time + 1e-6)
        {
            _steps++;
            foreach (var body in Bodies2D.All)
                body.Step((float)StepSeconds);
            EngineHost.Current.Scripts.EachPhysicsStep();
        }

        _contacts3D.Run(Colliders.All);
        _contacts2D.Run(Colliders2D.All);
    }

    /// <summary>Warns about a query, warp or movement whose position or direction is not finite, once for each kind.</summary>
    public void ReportInvalidQuery(string query)
    {
        if (_reportedQueries.Add(query))
            EngineLog.Warning($"{query} was ignored because its position or direction is not finite.");
    }
}
