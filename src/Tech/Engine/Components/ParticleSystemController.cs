using System;
using System.Collections;
using GameEngine;

/// <summary>Makes a particle system emit a set number of particles, and can let all of them disappear at the same time.</summary>
public sealed class ParticleSystemController : ScriptComponent
{
    /// <summary>Lets the last particle appear despite rounding errors.</summary>
    private const float EmissionMarginSeconds = 0.05f;

    private const float MinSpeedMultiplier = 2;

    // Set by templates. All times are in seconds.
    private int _particleCount = 50;
    private bool _triggerGenocideAfterDuration = false;
    private float _overridenDurationTillGenocide;
    private float _lifeTimePercAfterGenocide = 1;
    private bool _autoPlayWithParticleCount = true;
    private float _itemsToSpeedRatio = 0;
    private float _deathParticleDuration = 1;

    private ParticleSystem _particleSystem = null!;
    private float? _origParticleLifetime;
    private int? _origMaxParticles;
    private float _emissionDuration;

    /// <summary>Raised when all particles have been emitted.</summary>
    public event Action? EmissionComplete;

    /// <summary>The time in seconds until the last particle disappears, if each keeps its own lifetime.</summary>
    public float TotalDuration => _emissionDuration + OriginalLifetime;

    /// <summary>The time in seconds for which all particles remain after the time that <see cref="SetGenocideDuration"/> sets.</summary>
    public float RemainingParticleDurationAfterGenocide => OriginalLifetime * _lifeTimePercAfterGenocide;

    private float OriginalLifetime => _origParticleLifetime ?? 0;

    public void SetParticleCount(int count) => _particleCount = count;

    /// <param name="seconds">The time from the start after which all particles remain for <see cref="RemainingParticleDurationAfterGenocide"/>.</param>
    public void SetGenocideDuration(float seconds) => _overridenDurationTillGenocide = seconds;

    public void SetMesh(Mesh mesh, Material material)
    {
        _particleSystem.Mesh = mesh;
        _particleSystem.SharedMaterial = material;
    }

    public void OnEmissionComplete() => EmissionComplete?.Invoke();

    public void ConfigureParticlesystem()
    {
        _particleSystem.Stop();
        _emissionDuration = _particleCount / _particleSystem.Rate + EmissionMarginSeconds;
        // Save these only once, because the system's own values are overwritten below.
        _origParticleLifetime ??= _particleSystem.StartLifetime.Max;
        _origMaxParticles ??= _particleSystem.MaxParticles;
        // The margin must not add particles.
        _particleSystem.MaxParticles = Math.Min(_particleCount, _origMaxParticles.Value);
        _particleSystem.Duration = OriginalLifetime + _emissionDuration + _deathParticleDuration;
        if (_triggerGenocideAfterDuration || _overridenDurationTillGenocide > 0)
        {
            var end = _overridenDurationTillGenocide > 0 ? _overridenDurationTillGenocide : _particleSystem.Duration;
            _particleSystem.StartLifetime = end + RemainingParticleDurationAfterGenocide;
        }

        if (_itemsToSpeedRatio > 0)
            _particleSystem.StartSpeedMultiplier = MathF.Max(_particleCount / _itemsToSpeedRatio, MinSpeedMultiplier);
    }

    public void ReconfigureAndPlayPS()
    {
        ConfigureParticlesystem();
        if (_autoPlayWithParticleCount)
            StartRoutine(Play());
    }

    protected override void Wake() => _particleSystem = GetBelow<ParticleSystem>(inactiveToo: true)[0];

    protected override void Begin() => ReconfigureAndPlayPS();

    private IEnumerator Play()
    {
        _particleSystem.Emission = true;
        _particleSystem.Play();
        yield return new Seconds(_emissionDuration);
        OnEmissionComplete();
        _particleSystem.Emission = false;

        var wait = _triggerGenocideAfterDuration ? OriginalLifetime : _overridenDurationTillGenocide - _emissionDuration;
        if (wait <= 0)
            yield break;
        yield return new Seconds(wait);
        foreach (ref var particle in _particleSystem.Particles)
            particle.Remaining = RemainingParticleDurationAfterGenocide;
    }
}
