using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A tab that carries a value. Not used at present.</summary>
public sealed class DataTab<T>(Scope scope) : Tab(scope)
{
    public T? Data { get; set; }
}
