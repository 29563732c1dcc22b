/*
 * Simulates particles on the CPU and hands them to a draw list as meshes or camera-facing quads.
 * The living ones fill the first Count slots of one array. Each frame, Advance moves them, closes
 * the gaps left by the dead, emits what the elapsed time calls for, and measures the bounds;
 * Collect then turns the result into geometry. Emit can also be called directly, without Play.
 * Activation registers the system with the drawing module, and deactivation removes it and
 * discards its particles.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Emits and draws many small sprites or meshes: sparks, leaves, confetti, bubbles.</summary>
public sealed class ParticleSystem : Renderer
{
    /// <summary>
    /// Slots from Count onwards hold leftovers that the next emission overwrites. The array grows
    /// on demand and does not shrink.
    /// </summary>
    private Particle[] _particles = [];
    /// <summary>
    /// Created at the first start or emission, so that a Seed assigned after construction still
    /// counts.
    /// </summary>
    private Random? _random;
    /// <summary>
    /// In world space, and meaningful only while Count is above 0.
    /// </summary>
    private Bounds _bounds;
    /// <summary>
    /// The fraction of a particle carried over to the next step, so that low rates still emit at
    /// high frame rates.
    /// </summary>
    private float _pendingParticles;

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

    /// <summary>Each particle picks a random colour from this gradient.</summary>
    public Gradient StartColors { get; set; } = new();

    /// <summary>
    /// Has no storage of its own. Reading gives the gradient's colour at 0, and writing replaces
    /// the whole gradient with a constant one, so any other colours in it are lost.
    /// </summary>
    [NotCopied]
    public Color StartColor
    {
        get => StartColors.At(0);
        set => StartColors = new Gradient(value, value);
    }

    /// <summary>Multiplies each particle's colour over its lifetime.</summary>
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

    /// <summary>
    /// A burst fires in the step that covers its time, once per loop. One whose time is at or after
    /// Duration does not fire.
    /// </summary>
    public ParticleBurst[] Bursts { get; set; } = [];

    /// <summary>Whether new particles are emitted while the system plays.</summary>
    public bool Emission { get; set; } = true;

    /// <summary>
    /// Limits emission only: lowering it below Count removes no living particles, but nothing new
    /// appears until enough have died.
    /// </summary>
    public int MaxParticles { get; set; } = 1000;

    /// <summary>Whether living particles move with the object.</summary>
    public bool IsLocal { get; set; } = true;

    /// <summary>Drawn for each particle instead of a camera-facing quad.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>Stretches particles along their velocity by this many seconds of travel; 0 does not stretch.</summary>
    public float Stretch { get; set; }

    /// <summary>The columns and rows of a sprite sheet that is played over each particle's lifetime.</summary>
    public Vector2 Sheet { get; set; } = Vector2.One;

    /// <summary>A fixed seed gives the same particles every time; 0 gives each system its own.</summary>
    public int Seed { get; set; }

    /// <summary>Whether the system has been started and has not ended; it stays true during a pause.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>
    /// Can be true without IsPlaying, when a stopped system is paused; its remaining particles then
    /// freeze.
    /// </summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether the system neither plays nor pauses.</summary>
    public bool IsStopped => !IsPlaying && !IsPaused;

    public int Count { get; private set; }

    /// <summary>Seconds since the start of the current loop.</summary>
    public float Time { get; private set; }

    /// <summary>The living particles; each can be changed in place.</summary>
    public Span<Particle> Particles => _particles.AsSpan(0, Count);

    /// <summary>
    /// With no particles the measured box is out of date, so an empty box at the object takes its
    /// place.
    /// </summary>
    public override Bounds Bounds => Count == 0 ? new Bounds(Transform.Position, Transform.Position) : _bounds;

    public void Play(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
        {
            // A system that is only paused still counts as playing, so it resumes at its old time.
            // A stopped one starts again from 0, and its living particles remain.
            if (!system.IsPlaying)
                system.Restart();
            system.IsPlaying = true;
            system.IsPaused = false;
        }
    }

    public void Pause(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
            system.IsPaused = true;
    }

    /// <summary>Ends the emission; living particles finish.</summary>
    public void Stop(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
            system.IsPlaying = system.IsPaused = false;
    }

    /// <summary>Removes all living particles.</summary>
    public void Clear(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
            system.Count = 0;
    }

    /// <summary>Adds particles at once, whether the system plays or not.</summary>
    public void Emit(int count)
    {
        // Particles beyond the limit are dropped, not postponed. The result is negative if the
        // limit was lowered below Count.
        count = Math.Min(count, MaxParticles - Count);
        if (count <= 0)
            return;
        // Doubling avoids a copy for each small emission, and MaxParticles caps it. With 600 full
        // slots, a limit of 1000 and one new particle, the size becomes max(601, min(1200, 1000))
        // = 1000. A span taken from Particles earlier then refers to the old array.
        if (_particles.Length < Count + count)
            Array.Resize(ref _particles, Math.Max(Count + count, Math.Min(_particles.Length * 2, MaxParticles)));
        // Local particles keep object coordinates until they are drawn; the others are placed in
        // the world once, here.
        var toWorld = IsLocal ? Matrix4x4.Identity : Transform.ToWorld;
        for (var i = 0; i < count; i++)
            _particles[Count++] = NewParticle(toWorld);
        _bounds = Measure();
    }

    /// <summary>Whether particles exist or may still be emitted.</summary>
    public bool IsAlive(bool withChildren = true)
    {
        foreach (var system in Systems(withChildren))
        {
            // A looping system that plays counts as alive even when it has no particles, until it
            // is stopped.
            if (system.Count > 0 || (system.IsPlaying && system.MayEmit))
                return true;
        }

        return false;
    }

    /// <summary>Advances the simulation by one frame.</summary>
    internal void Advance(float seconds)
    {
        // A stopped system still advances while particles remain, so that they can finish.
        if (IsPaused || (!IsPlaying && Count == 0))
            return;
        // Moving comes first, so that the dead free their places under MaxParticles before new
        // ones are emitted, and new particles are first drawn where they start.
        Move(seconds);
        if (IsPlaying)
            EmitFor(seconds);
        if (Count > 0)
            _bounds = Measure();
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
        // Only this system starts, because others below it may have PlayOnWake switched off.
        if (PlayOnWake)
            Play(withChildren: false);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        DrawingModule.Current.Particles.Remove(this);
        // Once shown again, the system begins empty, and Play restarts it from time 0.
        Count = 0;
        IsPlaying = IsPaused = false;
    }

    private bool MayEmit => Loop || Time < Duration;

    private IEnumerable<ParticleSystem> Systems(bool withChildren) => withChildren ? GetBelow<ParticleSystem>(inactiveToo: true) : [this];

    private void Restart()
    {
        Time = 0;
        _pendingParticles = 0;
        _random ??= new Random(Seed != 0 ? Seed : DrawingModule.Current.NextSeed());
    }

    private void Move(float seconds)
    {
        var pull = new Vector3(0, -9.81f * Gravity * seconds, 0);
        // Gravity points down in the world, so it is turned into the object's space, in which
        // local velocities are kept.
        if (IsLocal && Gravity != 0)
            pull = Transform.DirectionToLocal(pull);
        // Clamped at 0, so that strong drag in a long frame stops a particle instead of reversing
        // it. Drag 2 over 0.1 s keeps 0.8 of the speed; drag 20 would give -1 and keeps 0.
        var speedFactor = Math.Max(1 - Drag * seconds, 0);
        var living = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Remaining -= seconds;
            if (particle.Remaining <= 0)
                continue;
            particle.Velocity = particle.Velocity * speedFactor + pull;
            particle.Position += particle.Velocity * seconds;
            particle.Rotation += particle.Spin * seconds;
            // Moves survivors down over the dead and keeps their order. The target index never
            // exceeds the one being read, so no unread particle is overwritten.
            _particles[living++] = particle;
        }

        Count = living;
    }

    private void EmitFor(float seconds)
    {
        var from = Time;
        Time += seconds;
        // Emission ends at Duration even if the frame goes past it. Once a single run is over, the
        // start lies beyond the end and nothing is emitted.
        EmitBetween(from, Math.Min(Time, Duration));
        if (Time < Duration)
            return;
        if (Loop)
        {
            // Keeps the overshoot, so loops do not drift. With a duration of 5, a step from 4.9 to
            // 5.2 emits for 4.9 to 5 and then for 0 to 0.2. A duration of 0 is handled apart,
            // since the remainder would be NaN.
            Time = Duration > 0 ? Time % Duration : 0;
            EmitBetween(0, Time);
        }
        else if (Count == 0)
        {
            // A single run counts as playing until its last particle has died, not just until
            // Duration.
            IsPlaying = false;
        }
    }

    private void EmitBetween(float from, float to)
    {
        if (!Emission || from >= to)
            return;
        // At a rate of 10, a step of 0.25 s adds 2.5: two are emitted and 0.5 is kept, so the next
        // such step emits three.
        _pendingParticles += Rate * (to - from);
        var count = (int)_pendingParticles;
        _pendingParticles -= count;
        foreach (var burst in Bursts)
        {
            // The start is included and the end is not, so a burst on the border of two steps
            // fires once.
            if (burst.Time >= from && burst.Time < to)
                count += burst.Count;
        }

        Emit(count);
    }

    private Particle NewParticle(in Matrix4x4 toWorld)
    {
        // Emit can run before any Play, so the generator may not exist yet.
        _random ??= new Random(Seed != 0 ? Seed : DrawingModule.Current.NextSeed());
        var (position, direction) = StartOf(_random);
        var lifetime = StartLifetime.At(_random.NextSingle());
        // With a fixed seed, the order of these random draws determines the result; reordering
        // them changes every seeded effect.
        return new Particle
        {
            Position = Vector3.Transform(position, toWorld),
            Velocity = Vector3.TransformNormal(direction, toWorld) * (StartSpeed.At(_random.NextSingle()) * StartSpeedMultiplier),
            StartColor = StartColors.At(_random.NextSingle()),
            StartSize = StartSize.At(_random.NextSingle()),
            Rotation = StartRotation.At(_random.NextSingle()),
            Spin = Spin.At(_random.NextSingle()),
            Lifetime = lifetime,
            Remaining = lifetime,
        };
    }

    private (Vector3 Place, Vector3 Way) StartOf(Random random)
    {
        switch (Shape)
        {
            case ParticleShape.Point:
                return (Vector3.Zero, Vector3.UnitZ);
            case ParticleShape.Box:
                // Centred on the object: a size of 2 gives positions from -1 to 1.
                return ((new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(0.5f)) * ShapeSize, Vector3.UnitZ);
            case ParticleShape.Circle:
                var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                return (new Vector3(cos, sin, 0) * ShapeSize, new Vector3(cos, sin, 0));
            case ParticleShape.Cone:
                return StartInCone(random);
            default:
                var direction = RandomDirection(random);
                if (Shape == ParticleShape.HalfBall)
                    direction.Z = Math.Abs(direction.Z);
                // The cube root spreads particles evenly through the volume. Only an eighth of a
                // ball lies within half its radius, and a draw of 0.125 gives just 0.5; without
                // the root they would crowd at the centre.
                return (direction * MathF.Cbrt(random.NextSingle()) * ShapeSize, direction);
        }
    }

    private (Vector3 Place, Vector3 Way) StartInCone(Random random)
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        // The square root spreads starts evenly over the disc: a quarter of its area lies within
        // half the radius, and 0.25 gives 0.5.
        var outward = MathF.Sqrt(random.NextSingle());
        var rim = new Vector3(cos, sin, 0) * outward;
        // The tilt grows towards the rim. With an angle of 25, a particle at the centre flies
        // straight ahead, one halfway out tilts by 12.5 degrees, and one at the rim by 25.
        var (tilt, ahead) = MathF.SinCos(ShapeAngle * MathF.PI / 180 * outward);
        return (rim * ShapeSize, new Vector3(cos * tilt, sin * tilt, ahead));
    }

    private static Vector3 RandomDirection(Random random)
    {
        // Even heights give an even spread over a sphere, whereas even angles would crowd the
        // poles. A height of 0.6 leaves a circle of radius 0.8.
        var height = random.NextSingle() * 2 - 1;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var around = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * around, sin * around, height);
    }

    /// <summary>
    /// Needs at least one particle, because the box starts from the first.
    /// </summary>
    private Bounds Measure()
    {
        var bounds = new Bounds(_particles[0].Position, _particles[0].Position);
        var size = 0f;
        foreach (ref readonly var particle in Particles)
        {
            bounds = bounds.With(particle.Position);
            size = Math.Max(size, particle.StartSize);
        }

        if (Mesh != null)
            size *= Mesh.Bounds.Size.Length();
        // A quad's corner is about 0.71 of its size from the centre, so a margin of the full start
        // size leaves room for any rotation.
        bounds = new Bounds(bounds.Min - new Vector3(size), bounds.Max + new Vector3(size));
        return IsLocal ? bounds.Transformed(Transform.ToWorld) : bounds;
    }

    private float SizeAt(float age)
    {
        // Needs at least one factor. For [0, 1, 0], age 0.25 gives position 0.5 and so a size of
        // 0.5; at age 1 both indices are 2, the last entry.
        var position = age * (SizeOverLife.Length - 1);
        var before = Math.Clamp((int)position, 0, SizeOverLife.Length - 1);
        var after = Math.Min(before + 1, SizeOverLife.Length - 1);
        return float.Lerp(SizeOverLife[before], SizeOverLife[after], position - before);
    }

    private void CollectMeshes(DrawList list, Mesh mesh, Material material)
    {
        var toWorld = IsLocal ? Transform.ToWorld : Matrix4x4.Identity;
        foreach (ref readonly var particle in Particles)
        {
            var size = particle.StartSize * SizeAt(1 - particle.Remaining / particle.Lifetime);
            var turn = particle.Rotation * MathF.PI / 180;
            // Applied from left to right: the mesh is scaled and turned about its own origin
            // before it is moved. One angle drives both axes, the second at 0.7 of the first, so
            // the mesh tumbles.
            var particleToWorld = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromYawPitchRoll(turn, turn * 0.7f, 0)
                * Matrix4x4.CreateTranslation(particle.Position) * toWorld;
            list.AddMesh(mesh, 0, material, particleToWorld, new DrawOrder(SortingOrder, material.Queue, list.Distance(particleToWorld.Translation)));
        }
    }

    private void CollectQuads(DrawList list, Material material)
    {
        var toWorld = IsLocal ? Transform.ToWorld : Matrix4x4.Identity;
        var scale = IsLocal ? toWorld.GetDeterminant() : 1;
        // The cube root of the determinant is the mean scale of the three axes: scales of 1, 1 and
        // 8 give 2. Mirroring makes the determinant negative, hence the absolute value.
        scale = MathF.Cbrt(Math.Abs(scale));
        var eye = list.Camera.Transform;
        var right = eye.Right;
        var up = eye.Up;
        // All quads share one draw order and are written in array order, unlike meshes, which are
        // ordered one by one by distance.
        var vertices = list.AddTriangles(Count * 6, material, null, OrderIn(list, material));
        var next = 0;
        foreach (ref readonly var particle in Particles)
        {
            // Clamped because code outside can change lifetimes through Particles.
            var age = Math.Clamp(1 - particle.Remaining / particle.Lifetime, 0, 1);
            var half = particle.StartSize * SizeAt(age) * scale / 2;
            var position = Vector3.Transform(particle.Position, toWorld);
            var (sin, cos) = MathF.SinCos(particle.Rotation * MathF.PI / 180);
            // Turns the camera's axes about the line of sight: at 90 degrees, across becomes up
            // and along becomes left.
            var across = (right * cos + up * sin) * half;
            var along = (up * cos - right * sin) * half;
            if (Stretch > 0)
                (across, along) = StretchedAxes(list, position, Vector3.TransformNormal(particle.Velocity, toWorld), half);
            WriteQuad(vertices.Slice(next, 6), position, across, along, SheetFrameAt(age), (particle.StartColor * ColorOverLife.At(age)).Packed);
            next += 6;
        }
    }

    private (Vector3 Across, Vector3 Along) StretchedAxes(DrawList list, Vector3 position, Vector3 velocity, float half)
    {
        var speed = velocity.Length();
        // A particle almost at rest has no usable direction, and dividing by its speed could give
        // NaN.
        var direction = speed > 0.001f ? velocity / speed : Vector3.UnitY;
        // Half the travel is added at each end. With a half size of 0.1, a speed of 4 and a
        // stretch of 0.05, the half length is 0.2. These axes replace the rotated ones, so
        // Rotation has no effect here.
        return (list.SideOf(position, direction) * half, direction * (half + speed * Stretch / 2));
    }

    /// <summary>The sprite sheet frame for a particle of that age. Frames run row by row from the upper left.</summary>
    private Rect SheetFrameAt(float age)
    {
        if (Sheet == Vector2.One)
            return new Rect(0, 0, 1, 1);
        var size = Vector2.One / Sheet;
        // The upper limit matters at age 1, which would give a frame past the last. On a 4 x 2
        // sheet, age 0.6 gives frame 4: row 1, column 0.
        var picture = Math.Min((int)(age * Sheet.X * Sheet.Y), (int)(Sheet.X * Sheet.Y) - 1);
        var (row, column) = Math.DivRem(picture, (int)Sheet.X);
        // Rows count from the top but v runs upwards, so row 1 of 2 starts at v = 0.
        return new Rect(column * size.X, 1 - (row + 1) * size.Y, size.X, size.Y);
    }

    private static void WriteQuad(Span<DrawVertex> vertices, Vector3 at, Vector3 across, Vector3 along, Rect uvArea, uint color)
    {
        // Two triangles share the diagonal from first to middle. Both run clockwise as the camera
        // sees them, which is the front side in GlState.
        var first = new DrawVertex { Position = at - across - along, Uv = new Vector2(uvArea.X, uvArea.Y), Color = color };
        var middle = new DrawVertex { Position = at + across + along, Uv = new Vector2(uvArea.Right, uvArea.Top), Color = color };
        // Written from last to first, so that the bounds are checked only once.
        vertices[5] = new DrawVertex { Position = at + across - along, Uv = new Vector2(uvArea.Right, uvArea.Y), Color = color };
        vertices[4] = middle;
        vertices[3] = first;
        vertices[2] = middle;
        vertices[1] = new DrawVertex { Position = at - across + along, Uv = new Vector2(uvArea.X, uvArea.Top), Color = color };
        vertices[0] = first;
    }
}
