namespace TovarLib.DelegateMethodType;

public delegate void DelegateCallback_NoReturnArg0();

public delegate void DelegateCallback_NoReturnArg1(object arg);

public delegate void DelegateCallback_NoReturnArg2(object arg1, object arg2);

public delegate object DelegateCallback_ReturnObjectArg0();
