using System.Globalization;
using System.Numerics;
using Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;
using Client.Physicals;
using GameEngine;

namespace Client.Activities.MushroomCollector;

/// <summary>The name and the points of one collector.</summary>
public sealed class StudentScoreHud
{
    private const float Punch = 0.3f;
    private const float PunchSeconds = 1;

    private readonly StudentScoreLayout _layout;

    public StudentScoreHud(SceneObject entry, Student student)
    {
        entry.Active = true;
        Student = student;
        _layout = new StudentScoreLayout(entry);
        _layout.NameText.Text = student.Data.Name ?? "";
        MushroomCount = 0;
    }

    public Student Student { get; }

    public Vector3 IconPosition => _layout.IconSceneObject.Transform.Position;

    public int MushroomCount
    {
        get;
        set
        {
            field = value;
            _layout.CountText.Text = value.ToString(CultureInfo.InvariantCulture);
            if (Student is not Player || value == 0)
                return;
            Cheer(_layout.CountText.SceneObject);
            Cheer(_layout.IconSceneObject);
        }
    }

    private static void Cheer(SceneObject part)
    {
        // A punch ends at the size at which it began, and the last one may not be over.
        Glidex.Stop(part);
        part.Transform.LocalScale = Vector3.One;
        Glidex.PunchScale(part, new Vector3(Punch), PunchSeconds);
    }
}
