using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Emits and draws many small sprites or meshes, such as sparks, leaves or bubbles.</summary>
public sealed class ParticleSystem : Renderer
{
    private const float GravityMetresPerSecondSquared = 9.81f;
    private const int VerticesPerQuad = 6;

    /// <summary>The pitch of a mesh particle compared with its yaw. Different speeds make it tumble.</summary>
    private const float PitchShare = 0.7f;

    private Particle[] _particles = [];
    private Random? _random;
    private Bounds _bounds;
    private float _pendingParticles;

    /// <summary>The time in seconds for which particles are emitted. A looping system then starts again.</summary>
    public float Duration { get; set; } = 5;

    public bool Loop { get; set; } = true;

    /// <summary>Whether the system starts whenever its object is activated.</summary>
    public bool PlayOnWake { get; set; } = true;

    /// <summary>The lifetime of a particle in seconds.</summary>
    public FloatRange StartLifetime { get; set; } = 5;

    /// <summary>The initial speed of a particle, in metres per second.</summary>
    public FloatRange StartSpeed { get; set; } = 5;

    /// <summary>A factor on <see cref="StartSpeed"/>, for changing it at run time.</summary>
    public float StartSpeedMultiplier { get; set; } = 1;

    /// <summary>The initial size of a particle, in metres.</summary>
    public FloatRange StartSize { get; set; } = 1;

    /// <summary>The initial rotation of a particle, in degrees.</summary>
    public FloatRange StartRotation { get; set; }

    /// <summary>The rotation speed of a particle, in degrees per second.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>The colours from which each particle gets a random one.</summary>
    public Gradient StartColors { get; set; } = new();

    /// <summary>The colours by which a particle's own colour is multiplied over its lifetime.</summary>
    public Gradient ColorOverLife { get; set; } = new();

    /// <summary>The factors on a particle's size, evenly spread over its lifetime.</summary>
    public float[] SizeOverLife { get; set; } = [1];

    /// <summary>The acceleration of the particles downwards, as a multiple of natural gravity.</summary>
    public float Gravity { get; set; }

    /// <summary>
    /// The deceleration of a particle, as a multiple of its current speed per second. At 1, it loses almost two thirds of its speed in a second.
    /// </summary>
    public float Drag { get; set; }

    public ParticleShape Shape { get; set; } = ParticleShape.Cone;

    /// <summary>The size of the shape in metres: the radii of a round one, or the edges of a box.</summary>
    public Vector3 ShapeSize { get; set; } = Vector3.One;

    /// <summary>The greatest angle between the z axis and the direction of a particle from a cone, in degrees.</summary>
    public float ShapeAngle { get; set; } = 25;

    /// <summary>The number of particles that are emitted per second.</summary>
    public float Rate { get; set; } = 10;

    public ParticleBurst[] Bursts { get; set; } = [];

    /// <summary>Whether new particles are emitted while the system plays.</summary>
    public bool Emission { get; set; } = true;

    public int MaxParticles { get; set; } = 1000;

    /// <summary>Whether living particles move with the object.</summary>
    public bool IsLocal { get; set; } = true;

    /// <summary>The mesh that is drawn for each particle, without the system's colours, stretching and sprite sheet; null draws a camera-facing quad.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>Stretches each particle by the distance that it moves in this number of seconds.</summary>
    public float Stretch { get; set; }

    /// <summary>The columns and rows of a sprite sheet that is played over each particle's lifetime.</summary>
    public Vector2 Sheet { get; set; } = Vector2.One;

    /// <summary>Whether the system has been started and has not ended; it stays true during a pause.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether particles exist or may still be emitted.</summary>
    public bool IsAlive => Count > 0 || (IsPlaying && (Loop || Time < Duration));

    /// <summary>The number of living particles.</summary>
    public int Count { get; private set; }

    /// <summary>The time in seconds since the start of the current loop.</summary>
    public float Time { get; private set; }

    /// <summary>The living particles, which can be changed in place.</summary>
    public Span<Particle> Particles => _particles.AsSpan(0, Count);

    public override Bounds Bounds => Count == 0 ? new Bounds(Transform.Position, Transform.Position) : _bounds;

    /// <summary>Starts the system, or resumes it after a pause.</summary>
    public void Play(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
        {
            if (!system.IsPlaying)
                system.Restart();
            system.IsPlaying = true;
            system.IsPaused = false;
        }
    }

    /// <summary>Stops the time of this system and of those below it, until <see cref="Play"/> is called.</summary>
    public void Pause()
    {
        foreach (var system in Systems(withChildren: true))
            system.IsPaused = true;
    }

    /// <summary>Ends the emission of this system and of those below it. Living particles remain until the end of their lifetime.</summary>
    public void Stop()
    {
        foreach (var system in Systems(withChildren: true))
        {
            system.IsPlaying = false;
            system.IsPaused = false;
        }
    }

    /// <summary>Removes all living particles.</summary>
    public void Clear(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
            system.Count = 0;
    }

    /// <summary>Emits particles immediately, even if the system is not playing.</summary>
    public void Emit(int count)
    {
        AddParticles(count);
        UpdateBounds();
    }

    /// <summary>Advances the simulation by one frame.</summary>
    internal void Advance(float seconds)
    {
        if (IsPaused || (!IsPlaying && Count == 0))
            return;
        Move(seconds);
        if (IsPlaying)
            EmitFor(seconds);
        UpdateBounds();
    }

    internal override void Collect(DrawList list)
    {
        if (Count == 0 || SharedMaterial is not { } material)
            return;
        if (Mesh.Exists())
            CollectMeshes(list, Mesh, material);
        else
            CollectQuads(list, material);
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        DrawingModule.Current.Particles.Add(this);
        if (PlayOnWake)
            Play(withChildren: false);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        DrawingModule.Current.Particles.Remove(this);
        Count = 0;
        IsPlaying = false;
        IsPaused = false;
    }

    /// <summary>This system, and those on its descendants if they are affected too.</summary>
    private IEnumerable<ParticleSystem> Systems(bool withChildren) => withChildren ? GetBelow<ParticleSystem>(inactiveToo: true) : [this];

    private void Restart()
    {
        Time = 0;
        _pendingParticles = 0;
    }

    private void Move(float seconds)
    {
        var fall = new Vector3(0, -GravityMetresPerSecondSquared * Gravity * seconds, 0);
        if (IsLocal && Gravity != 0)
            fall = Transform.DirectionToLocal(fall);
        var speedFactor = Math.Max(1 - Drag * seconds, 0);
        var living = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Remaining -= seconds;
            if (particle.Remaining <= 0)
                continue;
            particle.Velocity = particle.Velocity * speedFactor + fall;
            particle.Position += particle.Velocity * seconds;
            particle.Rotation += particle.Spin * seconds;
            _particles[living++] = particle;
        }

        Count = living;
    }

    private void EmitFor(float seconds)
    {
        var from = Time;
        Time += seconds;
        EmitBetween(from, Math.Min(Time, Duration));
        if (Time < Duration)
            return;
        if (Loop)
        {
            Time = Duration > 0 ? Time % Duration : 0;
            EmitBetween(0, Time);
        }
        else if (Count == 0)
        {
            IsPlaying = false;
        }
    }

    private void EmitBetween(float from, float to)
    {
        if (!Emission || from >= to)
            return;
        _pendingParticles += Rate * (to - from);
        var count = (int)_pendingParticles;
        _pendingParticles -= count;
        foreach (var burst in Bursts)
        {
            if (burst.Time >= from && burst.Time < to)
                count += burst.Count;
        }

        AddParticles(count);
    }

    private void AddParticles(int count)
    {
        count = Math.Min(count, MaxParticles - Count);
        if (count <= 0)
            return;
        if (_particles.Length < Count + count)
            Array.Resize(ref _particles, Math.Max(Count + count, Math.Min(_particles.Length * 2, MaxParticles)));
        var toWorld = IsLocal ? Matrix4x4.Identity : Transform.ToWorld;
        for (var i = 0; i < count; i++)
            _particles[Count++] = NewParticle(toWorld);
    }

    private Particle NewParticle(in Matrix4x4 toWorld)
    {
        _random ??= new Random(DrawingModule.Current.NextSeed());
        var (position, direction) = StartOf(_random);
        var lifetime = StartLifetime.At(_random.NextSingle());
        return new Particle
        {
            Position = Vector3.Transform(position, toWorld),
            Velocity = Vector3.TransformNormal(direction, toWorld) * (StartSpeed.At(_random.NextSingle()) * StartSpeedMultiplier),
            StartColor = StartColors.KeyAt(_random.NextSingle()),
            StartSize = StartSize.At(_random.NextSingle()),
            Rotation = StartRotation.At(_random.NextSingle()),
            Spin = Spin.At(_random.NextSingle()),
            Lifetime = lifetime,
            Remaining = lifetime,
        };
    }

    /// <summary>Picks a random position and direction for a new particle, in the space of the system's object.</summary>
    private (Vector3 Position, Vector3 Direction) StartOf(Random random)
    {
        switch (Shape)
        {
            case ParticleShape.Point:
                return (Vector3.Zero, Vector3.UnitZ);
            case ParticleShape.Box:
                var inUnitCube = new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(0.5f);
                return (inUnitCube * ShapeSize, Vector3.UnitZ);
            case ParticleShape.Circle:
                var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                return (new Vector3(cos, sin, 0) * ShapeSize, new Vector3(cos, sin, 0));
            case ParticleShape.Cone:
                return StartInCone(random);
            default:
                var direction = RandomDirection(random);
                if (Shape == ParticleShape.HalfBall)
                    direction.Z = Math.Abs(direction.Z);
                return (direction * MathF.Cbrt(random.NextSingle()) * ShapeSize, direction);
        }
    }

    private (Vector3 Position, Vector3 Direction) StartInCone(Random random)
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        // The square root distributes the particles evenly over the disc. Those further outside fly more to the side.
        var radius = MathF.Sqrt(random.NextSingle());
        var position = new Vector3(cos, sin, 0) * radius;
        var (sideways, forward) = MathF.SinCos(float.DegreesToRadians(ShapeAngle) * radius);
        return (position * ShapeSize, new Vector3(cos * sideways, sin * sideways, forward));
    }

    /// <summary>Returns a random unit vector. All directions are equally likely.</summary>
    private static Vector3 RandomDirection(Random random)
    {
        var height = random.NextSingle() * 2 - 1;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var radius = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * radius, sin * radius, height);
    }

    /// <summary>Calculates the bounds of all living particles in world space.</summary>
    private void UpdateBounds()
    {
        if (Count == 0)
            return;
        var bounds = new Bounds(_particles[0].Position, _particles[0].Position);
        var size = 0f;
        foreach (ref readonly var particle in Particles)
        {
            bounds = bounds.With(particle.Position);
            size = Math.Max(size, SizeOf(particle) + particle.Velocity.Length() * Stretch);
        }

        if (Mesh != null)
            size *= Mesh.Bounds.Size.Length();
        bounds = new Bounds(bounds.Min - new Vector3(size), bounds.Max + new Vector3(size));
        _bounds = IsLocal ? bounds.Transformed(Transform.ToWorld) : bounds;
    }

    private float SizeOf(in Particle particle)
    {
        var position = particle.Age * (SizeOverLife.Length - 1);
        var before = (int)position;
        var after = Math.Min(before + 1, SizeOverLife.Length - 1);
        return particle.StartSize * float.Lerp(SizeOverLife[before], SizeOverLife[after], position - before);
    }

    private void CollectMeshes(DrawList list, Mesh mesh, Material material)
    {
        var toWorld = IsLocal ? Transform.ToWorld : Matrix4x4.Identity;
        foreach (ref readonly var particle in Particles)
        {
            var turn = float.DegreesToRadians(particle.Rotation);
            var particleToWorld = Matrix4x4.CreateScale(SizeOf(particle)) * Matrix4x4.CreateFromYawPitchRoll(turn, turn * PitchShare, 0)
                * Matrix4x4.CreateTranslation(particle.Position) * toWorld;
            list.AddMesh(mesh, 0, material, particleToWorld, new DrawOrder(SortingOrder, material.Queue, list.Distance(particleToWorld.Translation)));
        }
    }

    private void CollectQuads(DrawList list, Material material)
    {
        var toWorld = IsLocal ? Transform.ToWorld : Matrix4x4.Identity;
        var scale = IsLocal ? MathF.Cbrt(Math.Abs(toWorld.GetDeterminant())) : 1;
        var eye = list.Camera.Transform;
        var right = eye.Right;
        var up = eye.Up;
        var vertices = list.AddTriangles(Count * VerticesPerQuad, material, null, OrderIn(list, material));
        var next = 0;
        foreach (ref readonly var particle in Particles)
        {
            var half = SizeOf(particle) * scale / 2;
            var position = Vector3.Transform(particle.Position, toWorld);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(particle.Rotation));
            var across = (right * cos + up * sin) * half;
            var along = (up * cos - right * sin) * half;
            if (Stretch > 0)
                (across, along) = StretchedAxes(list, position, Vector3.TransformNormal(particle.Velocity, toWorld), half);
            var color = particle.StartColor * ColorOverLife.At(particle.Age);
            WriteQuad(vertices.Slice(next, VerticesPerQuad), position, across, along, SheetFrameAt(particle.Age), color.Packed);
            next += VerticesPerQuad;
        }
    }

    private (Vector3 Across, Vector3 Along) StretchedAxes(DrawList list, Vector3 position, Vector3 velocity, float half)
    {
        var speed = velocity.Length();
        var direction = speed > 0.001f ? velocity / speed : Vector3.UnitY;
        return (list.SideOf(position, direction) * half, direction * (half + speed * Stretch / 2));
    }

    /// <summary>The texture coordinates of the sprite sheet frame for a particle's age. Frames are arranged row by row from the upper left.</summary>
    private Rect SheetFrameAt(float age)
    {
        if (Sheet == Vector2.One)
            return new Rect(0, 0, 1, 1);
        var size = Vector2.One / Sheet;
        var frame = Math.Min((int)(age * Sheet.X * Sheet.Y), (int)(Sheet.X * Sheet.Y) - 1);
        var (row, column) = Math.DivRem(frame, (int)Sheet.X);
        return new Rect(column * size.X, 1 - (row + 1) * size.Y, size.X, size.Y);
    }

    private static void WriteQuad(Span<DrawVertex> vertices, Vector3 at, Vector3 across, Vector3 along, Rect uvArea, uint color)
    {
        var first = new DrawVertex { Position = at - across - along, Uv = new Vector2(uvArea.X, uvArea.Y), Color = color };
        var middle = new DrawVertex { Position = at + across + along, Uv = new Vector2(uvArea.Right, uvArea.Top), Color = color };
        // Write the last vertex first, so that the bounds are checked only once.
        vertices[5] = new DrawVertex { Position = at + across - along, Uv = new Vector2(uvArea.Right, uvArea.Y), Color = color };
        vertices[4] = middle;
        vertices[3] = first;
        vertices[2] = middle;
        vertices[1] = new DrawVertex { Position = at - across + along, Uv = new Vector2(uvArea.X, uvArea.Top), Color = color };
        vertices[0] = first;
    }
}
