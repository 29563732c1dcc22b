namespace Tech.Flow;

/// <summary>Something that <see cref="RealTime"/> keeps up to date.</summary>
public interface IRealTime
{
    /// <param name="dt">The time since the last update.</param>
    void Update(float dt);
}
