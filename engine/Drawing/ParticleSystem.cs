using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Lets many small pictures or meshes fly: sparks, leaves, confetti, bubbles.</summary>
public sealed class ParticleSystem : Drawer
{
    /// <summary>Seconds during which a run emits; a looping system then begins again.</summary>
    public float Duration { get; set; } = 5;

    public bool Loop { get; set; } = true;

    /// <summary>Whether the system starts when its object is first shown.</summary>
    public bool PlayOnWake { get; set; } = true;

    /// <summary>Seconds that each particle lives.</summary>
    public FloatRange StartLifetime { get; set; } = 5;

    public FloatRange StartSpeed { get; set; } = 5;

    public float StartSpeedMultiplier { get; set; } = 1;

    public FloatRange StartSize { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public FloatRange StartRotation { get; set; }

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>Each particle draws one colour of this gradient.</summary>
    public Gradient StartColors { get; set; } = new();

    public Color StartColor
    {
        get => StartColors.At(0);
        set => StartColors = new Gradient(value, value);
    }

    /// <summary>Multiplied in over each particle's life.</summary>
    public Gradient ColorOverLife { get; set; } = new();

    /// <summary>Factors on the size, spread evenly over the life.</summary>
    public float[] SizeOverLife { get; set; } = [1];

    /// <summary>How much of 9.81 m/s² pulls the particles down.</summary>
    public float Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses each second.</summary>
    public float Drag { get; set; }

    public ParticleShape Shape { get; set; } = ParticleShape.Cone;

    /// <summary>Metres: radius of round shapes, edges of a box.</summary>
    public Vector3 ShapeSize { get; set; } = Vector3.One;

    /// <summary>Degrees by which a cone opens.</summary>
    public float ShapeAngle { get; set; } = 25;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;

    public ParticleBurst[] Bursts { get; set; } = [];

    /// <summary>Whether new particles come while the system plays.</summary>
    public bool Emission { get; set; } = true;

    public int MaxParticles { get; set; } = 1000;

    /// <summary>Whether living particles move with the object.</summary>
    public bool IsLocal { get; set; } = true;

    /// <summary>Drawn for each particle instead of a picture that faces the camera.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>How long a particle is drawn along its way, in seconds of its speed; 0: as it is.</summary>
    public float Stretch { get; set; }

    /// <summary>Columns and rows of the texture, whose pictures follow each other over a particle's life.</summary>
    public Vector2 Sheet { get; set; } = Vector2.One;

    /// <summary>Fixed numbers give the same flight every time; 0: each system has its own.</summary>
    public int Seed { get; set; }

    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether the system neither plays nor pauses.</summary>
    public bool IsStopped => !IsPlaying && !IsPaused;

    public int Count => 0;

    /// <summary>Seconds since the run began.</summary>
    public float Time { get; private set; }

    /// <summary>The living particles; each can be changed in place.</summary>
    public Span<Particle> Particles => [];

    public override Bounds Bounds => new(Transform.Position, Transform.Position);

    public void Play(bool withChildren = true)
    {
        IsPlaying = true;
        IsPaused = false;
    }

    public void Pause(bool withChildren = true) => IsPaused = IsPlaying;

    /// <summary>Ends the emission; living particles finish.</summary>
    public void Stop(bool withChildren = true) => IsPlaying = IsPaused = false;

    /// <summary>Removes all living particles.</summary>
    public void Clear(bool withChildren = true)
    {
    }

    /// <summary>Adds particles at once, whether the system plays or not.</summary>
    public void Emit(int count)
    {
    }

    /// <summary>Whether particles live or may still come.</summary>
    public bool IsAlive(bool withChildren = true) => IsPlaying || Count > 0;
}
