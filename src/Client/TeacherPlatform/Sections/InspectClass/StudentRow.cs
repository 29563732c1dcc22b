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

/// <summary>One pupil, with the way to the details that let them play at home.</summary>
public sealed class StudentRow(Scope scope) : BoundPhysical<StudentRowLayout>(scope)
{
    public override object PrefabKey => Keys.StudentRow;

    public void Init(Student student)
    {
        Layout.NameText.Text = RichText.Escape(student.Name ?? "");
        Layout.ConnectButton.OnClick += () => NewCoroutine(() => ShowConnectPopup(student));
    }

    private IEnumerator ShowConnectPopup(Student student)
    {
        var arguments = new ParameterBuilder().With("withPassKey", true).BuildParams();
        var reply = Pellora.ClassroomService!.HttpClient.Get<StudentAccount>($"students/{student.Id}", arguments).AsFuture();
        LoadingIcon.Show(reply);
        yield return reply;
        if (reply.Succeeded(out var account))
            ConnectPopup.Spawn(Scope, account);
        else
            Notification.ShowNotification(Strings.Common.Error.Occurred);
    }
}
