namespace Tech.Flow;

/// <summary>An object that <see cref="RealTime"/> updates.</summary>
public interface IRealTime
{
    /// <param name="dt">The time since the last update, in seconds.</param>
    void Update(float dt);
}
