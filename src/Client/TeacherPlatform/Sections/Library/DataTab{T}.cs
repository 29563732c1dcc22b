using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A tab that carries a value.</summary>
public sealed class DataTab<T>(Scope scope) : Tab(scope)
{
    public T? Data { get; set; }
}
