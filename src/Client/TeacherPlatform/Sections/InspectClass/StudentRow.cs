using System;
using System.Collections;
using Client.Account;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.StudentRow;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>The row of one pupil, with a button that shows the pupil's login details.</summary>
public sealed class StudentRow(Scope scope) : BoundPhysical<StudentRowLayout>(scope)
{
    private bool _canSpawnConnectPopup = true;
    private Student _student = null!;

#pragma warning disable CS0067 // Pupils are edited on the web, so nothing raises the event here.
    /// <summary>Raised when the list of pupils must be refreshed. Not used at present.</summary>
    public event Action? OnNeedsUpdate;
#pragma warning restore CS0067

    public override object PrefabKey => Keys.StudentRow;

    /// <summary>Creates a row at the end of a list.</summary>
    /// <param name="scope">The scope that holds the master.</param>
    public static StudentRow Spawn(Scope scope, Student student, SceneObject parent)
    {
        var row = scope.CloneMaster<StudentRow>();
        row.AppendTo(parent);
        row.Init(student);
        return row;
    }

    /// <summary>Loads the pupil's login details and shows them. Does nothing while they are loading or shown.</summary>
    public void ShowConnectPopup()
    {
        if (!_canSpawnConnectPopup)
            return;
        _canSpawnConnectPopup = false;
        NewCoroutine(Connect);
    }

    private void Init(Student student)
    {
        _student = student;
        Layout.NameText.Text = RichText.Escape(student.Name ?? "");
        InitialBadge.Show(SceneObject, student.Name);
        Layout.ConnectButton.SceneObject.Active = TeacherPages.HasPupilLogins;
        Layout.ConnectButton.OnClick += ShowConnectPopup;
    }

    private IEnumerator Connect()
    {
        var arguments = new ParameterBuilder().With("withPassKey", true).BuildParams();
        var reply = Pellora.ClassroomService!.HttpClient.Get<StudentAccount>($"students/{_student.Id}", arguments).AsFuture();
        LoadingIcon.Show(reply);
        yield return reply;
        if (!reply.Succeeded(out var account))
        {
            _canSpawnConnectPopup = true;
            TeacherPlatform.Instance!.DisplayConnectionProblem(Strings.Connection.Error.NotLoaded);
            yield break;
        }

        ConnectPopup.Spawn(Scope, account).Deleted += _ => _canSpawnConnectPopup = true;
    }
}
